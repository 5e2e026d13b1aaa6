import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../../data/Config_Asset_Kelm";
import type { BasePlayerWeapon_Kelm } from "../../BasePlayerWeapon_Kelm";
import { angleOf } from "../../directions";
import { ForcefulShot } from "../ForcefulShot";

/** A blade of jade light. */
export class PlayerBullet_Special_LangYa_Bullet_Kelm extends ForcefulShot {
  protected readonly poolKey = Asset.APK_Obj_Special_LangYa_Bullet;

  override onInit(moveSpeed: number, direction: Vec2, weapon: BasePlayerWeapon_Kelm): void {
    super.onInit(moveSpeed, direction, weapon);
    this.node.angle = angleOf(direction);
  }
}
