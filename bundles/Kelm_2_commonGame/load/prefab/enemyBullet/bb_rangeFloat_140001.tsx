import { prefab } from "#engine";
import { Drifting } from "./parts/Drifting";

export default prefab(<Drifting look="meteor" radius={110} delay={0.7} blows={2} />);
