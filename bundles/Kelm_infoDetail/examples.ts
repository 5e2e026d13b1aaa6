import type { InfoDetailDia_Kelm } from "../../src/progression/equipment/InfoDetailDia_Kelm";
import { example } from "../../src/stage/example";

export default { dia_infoDetail: example<InfoDetailDia_Kelm>((player) => [player]) };
