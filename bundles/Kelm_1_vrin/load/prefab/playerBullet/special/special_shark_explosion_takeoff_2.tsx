import { Config_Asset_Kelm as Asset } from "../../../../../../src/data/Config_Asset_Kelm";
import { leapingShark } from "../../../../parts/LeapingShark";

/** From farther up, in a flat arc. */
export default leapingShark(Asset.APK_Obj_Special_SharkExplosion_TakeOff_2, 130, { x: 150, y: 30 });
