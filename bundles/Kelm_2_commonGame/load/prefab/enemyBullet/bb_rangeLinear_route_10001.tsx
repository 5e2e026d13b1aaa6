import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="dart" radius={30} speed={700} />);
