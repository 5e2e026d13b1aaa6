import { prefab } from "#engine";
import { Burst } from "../../parts/Burst";

export default prefab(<Burst frame="ui/petal" colors={[0xe2513a, 0xf6b3a6]} />);
