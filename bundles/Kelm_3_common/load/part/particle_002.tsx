import { prefab } from "#engine";
import { Burst } from "../../parts/Burst";

export default prefab(<Burst frame="ui/spark" colors={[0xffd36e, 0xfff6cf]} />);
