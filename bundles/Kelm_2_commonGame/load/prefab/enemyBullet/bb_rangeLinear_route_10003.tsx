import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="crescent" radius={76} speed={900} />);
