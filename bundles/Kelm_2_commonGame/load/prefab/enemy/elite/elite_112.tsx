import { prefab } from "#engine";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss name="elite/elite_112" radius={50} middle={70} height={178} />);
