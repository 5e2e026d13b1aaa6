import { prefab } from "#engine";
import { HealthBar } from "../../parts/HealthBar";

export default prefab(<HealthBar kind="elite" seal={-142} />);
