import { prefab } from "#engine";
import { Drifting } from "./parts/Drifting";

export default prefab(<Drifting look="claws" radius={120} delay={0.55} blows={1} damp={0} />);
