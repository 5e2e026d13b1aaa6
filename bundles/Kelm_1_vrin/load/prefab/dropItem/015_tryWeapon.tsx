import { Node, Picture, prefab, ref } from "#engine";
import { VideoTryWeapon_Kelm } from "../../../../../src/battle/arena/drops/VideoTryWeapon_Kelm";
import { DropLight } from "../../../parts/DropLight";

const light = ref(Node);
const scroll = ref(Node);
const techniques = ref(Node);

export default prefab(
  <node>
    <VideoTryWeapon_Kelm lightNode={light} actNode={scroll} weaponNode={techniques} />
    <DropLight ref={light} />
    <node name="actNode" ref={scroll}>
      <Picture frame="load/prefab/dropItem/scroll" />
      <node name="weaponNode" ref={techniques} y={79}>
        {[204, 209, 208, 215, 216, 217].map((id) => (
          <Picture name={String(id)} frame={`load/sf/item/${id}`} width={104} height={104} />
        ))}
      </node>
    </node>
  </node>,
);
