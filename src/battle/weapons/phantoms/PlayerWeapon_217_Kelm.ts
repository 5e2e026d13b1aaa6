import { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { CoolDownWeapon } from "../CoolDownWeapon";
import { TOP } from "../depths";
import { PlayerBullet_217_Kelm } from "./PlayerBullet_217_Kelm";

/** Height above the hero's feet at which a phantom leaves him. */
const HEIGHT = 80;

/** Phantoms that all dash at the same moment, and stay with the hero. */
export class PlayerWeapon_217_Kelm extends CoolDownWeapon {
  readonly bulletNodeArr: PlayerBullet_217_Kelm[] = [];
  /** Holds the pictures that they leave behind, below them. */
  declare particleParentNode: Node;

  protected readonly pools = [{ key: Asset.APK_Obj_217_normal, count: 1 }];

  protected override async onInitWeapon(): Promise<void> {
    this.particleParentNode = new Node("phantoms' traces");
    this.particleParentNode.zIndex = TOP - 1201;
    GamingData_Kelm.GameObjNode.addChild(this.particleParentNode);
    // what is left in the air fades even when the weapon is put away
    this.particleParentNode.once(Config.e_OnExitBattleRoundRecoveryGameObjNode, (): void =>
      this.particleParentNode.destroy(),
    );
    await super.onInitWeapon();
    if (this.isAlive) this.tryAddBullet();
  }

  override onResetData(): void {
    super.onResetData();
    this.fireCoolDownTime = Math.max(Tuning.PW217_IdleTime + Tuning.PW217_MinMoveTime, this.fireCoolDownTime);
  }

  override onRecovery(): void {
    for (const { node } of this.bulletNodeArr)
      NodePoolManager.getInstance().recoveryNode(Asset.APK_Obj_217_normal, node);
    this.bulletNodeArr.length = 0;
    super.onRecovery();
  }

  /** They rest for a moment between two dashes. */
  override onFire(): void {
    this.tryAddBullet();
    for (const phantom of this.bulletNodeArr) phantom.onChangeAction(this.fireCoolDownTime - Tuning.PW217_IdleTime);
  }

  private tryAddBullet(): void {
    while (this.bulletNodeArr.length < this.bulletCount) {
      const phantom = this.takeBullet(Asset.APK_Obj_217_normal, PlayerBullet_217_Kelm);
      if (!phantom) return;
      phantom.node.setPosition(this.player.x, this.player.y + HEIGHT);
      phantom.node.zIndex = TOP - 1200;
      phantom.node.scale = this.bulletScale;
      phantom.onInit(this, this.particleParentNode);
      this.bulletNodeArr.push(phantom);
    }
  }
}

registerWeapon(WeaponType_Kelm.Nor_217, PlayerWeapon_217_Kelm);
