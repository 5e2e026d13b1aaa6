import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { angleOf } from "../directions";
import { LoopingShot } from "../LoopingShot";
import type { MotionTrail } from "../MotionTrail";

/** A dragon that winds once round and is gone. */
export class PlayerBullet_JinLong_Kelm extends LoopingShot {
  head!: Node;
  motionTrail!: MotionTrail;

  protected readonly poolKey = Asset.APK_Obj_JinLong;
  protected readonly moveSpeed = 2000;
  protected readonly lifeTime = 1.25;
  protected readonly agility = 0.08;

  override onInit(weapon: BasePlayerWeapon_Kelm, direction: Readonly<Vec2>): void {
    super.onInit(weapon, direction);
    this.motionTrail.isActive = true;
  }

  protected override face(): void {
    this.head.angle = angleOf(this.moveDir);
    this.head.scaleY = this.moveDir.x < 0 ? -1 : 1;
  }
}
