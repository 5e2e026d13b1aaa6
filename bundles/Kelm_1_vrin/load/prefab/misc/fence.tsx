import { Picture, prefab } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";

export default prefab(
  <node>
    <ZIndex_Kelm />
    <Picture name="shadow" frame="load/prefab/enemy/shadow" width={90} height={26} />
    <Picture name="post" frame="load/prefab/misc/post_flag" />
  </node>,
);
