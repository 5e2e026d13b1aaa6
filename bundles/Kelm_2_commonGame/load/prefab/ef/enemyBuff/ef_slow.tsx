import { prefab } from "#engine";
import { BuffMark } from "../../../../parts/BuffMark";

export default prefab(<BuffMark name="slow" />);
