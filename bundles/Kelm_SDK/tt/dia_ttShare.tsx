import { prefab } from "#engine";
import { TTShareDia_Kelm } from "../../../src/hosts/douyin/TTShareDia_Kelm";
import { ShareBoard } from "../parts/ShareBoard";

export default prefab(<ShareBoard name="dia_ttShare" dialog={TTShareDia_Kelm} />);
