import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { ChainedHammer } from "./ChainedHammer";

/** Swings one hammer at a time. */
export class PlayerWeapon_ChainHammer_Kelm extends BasePlayerWeapon_Kelm {
  /** Seconds since the last hammer was put away; they pass in a pause, too. */
  timer = 0;

  protected readonly bulletKey: string = Asset.APK_Obj_ChainHammer;
  private isReady = false;
  private isSwinging = false;

  protected override async onInitWeapon(): Promise<void> {
    this.timer = this.fireCoolDownTime;
    this.isReady = await this.preparePools([{ key: this.bulletKey, count: 1 }]);
  }

  override update(dt: number): void {
    if (!this.isReady || this.isSwinging) return;
    this.timer += dt;
    if (this.timer > this.fireCoolDownTime) this.onFire();
  }

  onFire(): void {
    const hammer = this.takeBullet(this.bulletKey, ChainedHammer);
    if (!hammer) return;
    this.timer = 0;
    this.isSwinging = true;
    hammer.node.setPosition(this.player.x, this.player.y);
    hammer.node.scale = this.bulletScale;
    hammer.onInit(this, this.bulletCount, () => {
      this.isSwinging = false;
    });
  }
}

registerWeapon(WeaponType_Kelm.ChainHammer, PlayerWeapon_ChainHammer_Kelm);
