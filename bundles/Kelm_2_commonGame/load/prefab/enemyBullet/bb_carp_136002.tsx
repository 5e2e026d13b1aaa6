import { prefab } from "#engine";
import { Whirling } from "./parts/Whirling";

/** Frozen through, and heavier than the old man who swings it. */
export default prefab(<Whirling look="carp" />);
