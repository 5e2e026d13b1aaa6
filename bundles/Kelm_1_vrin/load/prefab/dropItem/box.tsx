import { Node, Picture, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { BoxDropItem_Kelm } from "../../../../../src/battle/arena/drops/BoxDropItem_Kelm";
import { DropLight } from "../../../parts/DropLight";

const PICTURES = "load/prefab/dropItem/";
/** It turns round its middle, and stands on its origin. */
const MIDDLE = 70;
const spun = ref(Node);
const chest = ref(Sprite);
const openLight = ref(Node);
const light = ref(Node);

export default prefab(
  <node>
    <BoxDropItem_Kelm
      actNode={spun}
      sprite={chest}
      openLight={openLight}
      bgLight={light}
      sf_close={`${PICTURES}box_close`}
      sf_open={`${PICTURES}box_open`}
    />
    <ZIndex_Kelm />
    <DropLight ref={light} />
    <node name="actNode" ref={spun} y={MIDDLE}>
      <Picture ref={chest} frame={`${PICTURES}box_close`} y={-MIDDLE} />
      <node name="openLight" ref={openLight} y={30}>
        <Sprite frame={`${PICTURES}shine`} isAdditive />
      </node>
    </node>
  </node>,
);
