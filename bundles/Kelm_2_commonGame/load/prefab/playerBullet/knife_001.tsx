import { prefab } from "#engine";
import { RingKnife } from "../../../parts/RingKnife";

export default prefab(<RingKnife looks={{ sprite: "knife", super_sprite: "knife_tempered" }} />);
