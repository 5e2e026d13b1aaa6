import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Gate } from "../Gate";

/** A gate of ice beside the hero, out of which a dragon flies. */
export class PlayerBullet_IceDragon_Door_Kelm extends Gate {
  protected readonly poolKey = Asset.APK_Obj_IceDragon_Door;
}
