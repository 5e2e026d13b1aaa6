import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { PlayerBullet_FireWolf_Kelm } from "./PlayerBullet_FireWolf_Kelm";

/** One of the pack that comes out of its leader, and has his colours. */
export class EmberWolf extends PlayerBullet_FireWolf_Kelm {
  protected override readonly poolKey = Asset.APK_Obj_Super_FireWolf_Pack;
}
