import { type Clip, ClipPlayer, Lightning, Node, prefab, ref } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { PB_202_2_BP_Kelm } from "../../../../../src/trial/weapons/hammer/PB_202_2_BP_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const anim = ref(ClipPlayer);
const spriteNode = ref(Node);
const arc = ref(Lightning);

const ani_loop: Clip = { length: 1, loop: true, tracks: [track("sprite", "opacity", 1, [255])] };
const ani_end: Clip = { length: 0.2, tracks: [track("sprite", "opacity", 0.2, [255, 0])] };

export default prefab(
  <node zIndex={TOP - 100}>
    <ClipPlayer ref={anim} clips={{ ani_loop, ani_end }} />
    <PB_202_2_BP_Kelm {...{ anim, spriteNode, arc }} />
    <node name="sprite" ref={spriteNode} height={90} anchorX={0} color={0x59a9ff}>
      <Lightning ref={arc} />
    </node>
  </node>,
);
