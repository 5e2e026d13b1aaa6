import { Config_Asset_Kelm as Asset } from "../../../../../../src/data/Config_Asset_Kelm";
import { leapingShark } from "../../../../parts/LeapingShark";

/** From beside the hero. */
export default leapingShark(Asset.APK_Obj_Special_SharkExplosion_TakeOff_1, 230, { x: 230, y: 140 });
