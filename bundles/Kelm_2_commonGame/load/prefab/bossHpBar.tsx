import { prefab } from "#engine";
import { HpBar } from "../../parts/HpBar";

export default prefab(<HpBar bar="bossHp" badge="boss" sign="首" />);
