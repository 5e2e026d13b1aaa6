import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerBullet_Super_217_Role_Kelm } from "./PlayerBullet_Super_217_Role_Kelm";

/** The hero is there several times over. */
export class PlayerWeapon_Super_217_Kelm extends BasePlayerWeapon_Kelm {
  readonly shadowArr: PlayerBullet_Super_217_Role_Kelm[] = [];
  private isReady = false;

  protected override async onInitWeapon(): Promise<void> {
    this.isReady = await this.preparePools(
      [Asset.APK_Obj_Super_217_shadow, Asset.APK_Obj_Super_LightningSmall].map((key) => ({ key, count: 1 })),
    );
    this.onTryGenerateShadow();
  }

  override onResetData(): void {
    super.onResetData();
    this.onTryGenerateShadow();
  }

  override onRecovery(): void {
    for (const { node } of this.shadowArr) {
      NodePoolManager.getInstance().recoveryNode(Asset.APK_Obj_Super_217_shadow, node);
    }
    this.shadowArr.length = 0;
    super.onRecovery();
  }

  private onTryGenerateShadow(): void {
    if (!this.isReady) return;
    while (this.shadowArr.length < this.bulletCount) {
      const double = this.takeBullet(Asset.APK_Obj_Super_217_shadow, PlayerBullet_Super_217_Role_Kelm);
      if (!double) break;
      double.node.setPosition(this.player.x, this.player.y);
      double.onInit(this, this.fireCoolDownTime);
      this.shadowArr.push(double);
    }
    for (const double of this.shadowArr) double.onRefreshCoolDownTime(this.fireCoolDownTime);
  }
}

registerWeapon(WeaponType_Kelm.Super_317, PlayerWeapon_Super_217_Kelm);
