import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="fire" radius={44} speed={700} />);
