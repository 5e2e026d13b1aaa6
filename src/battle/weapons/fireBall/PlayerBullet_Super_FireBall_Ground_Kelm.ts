import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { PlayerBullet_FireBall_Ground_Kelm } from "./PlayerBullet_FireBall_Ground_Kelm";

/** Where the great rain comes down it burns longer. */
export class PlayerBullet_Super_FireBall_Ground_Kelm extends PlayerBullet_FireBall_Ground_Kelm {
  protected override readonly poolKey = Asset.APK_Obj_Super_FireBall_Ground;

  protected override get burnTime(): number {
    return Tuning.FireBall_Super_BurnTime;
  }
}
