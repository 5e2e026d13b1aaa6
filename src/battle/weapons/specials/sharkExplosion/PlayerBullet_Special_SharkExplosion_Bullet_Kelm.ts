import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../../data/Config_Kelm";
import type { BasePlayerWeapon_Kelm } from "../../BasePlayerWeapon_Kelm";
import { ForcefulShot } from "../ForcefulShot";

/** A small shark that swims away through the ground, and bites whomever it meets. */
export class PlayerBullet_Special_SharkExplosion_Bullet_Kelm extends ForcefulShot {
  /** It looks to the right. */
  body!: Node;

  protected readonly poolKey = Asset.APK_Obj_Special_SharkExplosion_Bullet;

  override onInit(moveSpeed: number, direction: Vec2, weapon: BasePlayerWeapon_Kelm): void {
    super.onInit(moveSpeed, direction, weapon);
    this.body.scaleX = direction.x > 0 ? 1 : -1;
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_SharkExplosion_Bite, 100);
    super.onHit(enemy);
  }
}
