import { prefab } from "#engine";
import { Routed } from "./parts/Routed";

export default prefab(<Routed look="cymbal" radius={50} speed={800} />);
