import { prefab } from "#engine";
import { HpBar } from "../../parts/HpBar";

export default prefab(<HpBar bar="hp" badge="elite" sign="精" />);
