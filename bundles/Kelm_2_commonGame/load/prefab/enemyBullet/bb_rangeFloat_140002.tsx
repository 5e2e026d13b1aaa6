import { prefab } from "#engine";
import { Drifting } from "./parts/Drifting";

export default prefab(<Drifting look="palm" radius={150} delay={0.5} blows={1} damp={0} />);
