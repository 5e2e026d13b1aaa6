import { prefab } from "#engine";
import { Whirling } from "./parts/Whirling";

export default prefab(<Whirling look="hammer" />);
