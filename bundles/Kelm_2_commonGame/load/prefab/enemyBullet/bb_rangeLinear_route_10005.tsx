import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="beads" radius={40} speed={800} />);
