import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="whisk" radius={44} speed={800} />);
