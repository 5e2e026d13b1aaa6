import { prefab } from "#engine";
import { WXShareDia_Kelm } from "../../../src/hosts/weChat/WXShareDia_Kelm";
import { ShareBoard } from "../parts/ShareBoard";

export default prefab(<ShareBoard name="dia_wxShare" dialog={WXShareDia_Kelm} />);
