import { prefab } from "#engine";
import { HealthBar } from "../../parts/HealthBar";

/** Hangs over the bar of health, which follows the same point. */
export default prefab(<HealthBar kind="shield" y={44} />);
