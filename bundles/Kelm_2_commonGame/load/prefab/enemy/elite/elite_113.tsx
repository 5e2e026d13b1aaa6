import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="elite/elite_113" radius={60} middle={95} height={245} />);
