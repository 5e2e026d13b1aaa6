import { prefab } from "#engine";
import { Item } from "../../parts/Item";

export default prefab(<Item />);
