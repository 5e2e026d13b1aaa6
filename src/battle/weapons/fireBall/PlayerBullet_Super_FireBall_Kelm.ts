import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { PlayerBullet_FireBall_Kelm } from "./PlayerBullet_FireBall_Kelm";

/** A star of the great rain. */
export class PlayerBullet_Super_FireBall_Kelm extends PlayerBullet_FireBall_Kelm {
  protected override readonly poolKey = Asset.APK_Obj_Super_FireBall_Ball;
}
