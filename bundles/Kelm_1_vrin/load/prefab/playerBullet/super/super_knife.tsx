import { prefab } from "#engine";
import { RingKnife } from "../../../../../Kelm_2_commonGame/parts/RingKnife";

export default prefab(<RingKnife looks={{ sprite: "knife_tempered" }} />);
