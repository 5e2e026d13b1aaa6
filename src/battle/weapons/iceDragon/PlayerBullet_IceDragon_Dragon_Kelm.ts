import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { IceDragon } from "./IceDragon";

export class PlayerBullet_IceDragon_Dragon_Kelm extends IceDragon {
  protected readonly poolKey = Asset.APK_Obj_IceDragon_Dragon;
  protected readonly speed = Tuning.IceDragon_MoveSpeed;
}
