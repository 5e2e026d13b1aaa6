import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { PlayerBullet_LionRoar_Kelm } from "./PlayerBullet_LionRoar_Kelm";

/** A palm from the sky, which strikes like the roar. */
export class PlayerBullet_Super_LionRoar_Kelm extends PlayerBullet_LionRoar_Kelm {
  protected override readonly poolKey = Asset.APK_Obj_Super_LionRoar;
}
