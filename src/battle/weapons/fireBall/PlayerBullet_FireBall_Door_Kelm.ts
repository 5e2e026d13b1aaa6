import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Gate } from "../Gate";

/** A gate in the sky out of which stars fall. */
export class PlayerBullet_FireBall_Door_Kelm extends Gate {
  protected readonly poolKey = Asset.APK_Obj_FireBall_Door;
}
