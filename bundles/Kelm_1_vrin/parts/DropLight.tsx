import { ClipPlayer, type Node, Picture, type Ref, ref } from "#engine";
import { DropItemLight_Yellow_Kelm } from "../../../src/battle/arena/drops/DropItemLight_Yellow_Kelm";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const PICTURES = "load/prefab/dropItem/";

const ani_cx = {
  length: 0.3,
  tracks: [track("pillar", "scaleY", 0.3, [0, 1], "backOut"), track("pillar", "scaleX", 0.3, [1.5, 1], "quadOut")],
};
const ani_xh = {
  length: 1.4,
  loop: true,
  tracks: [
    track("pillar", "opacity", 1.4, [255, 150, 255], "sineInOut"),
    track("halo", "scale", 1.4, [0.85, 1.1, 0.85], "sineInOut"),
  ],
};

/** Light over something precious that lies on the ground. */
export function DropLight({ ref: node }: { ref: Ref<Node> }) {
  const appearing = ref(ClipPlayer);
  const glowing = ref(ClipPlayer);
  return (
    <node name="light" ref={node}>
      <DropItemLight_Yellow_Kelm appearing={appearing} glowing={glowing} />
      <node name="appearing">
        <ClipPlayer ref={appearing} clips={{ ani_cx }} />
        <Picture name="pillar" frame={`${PICTURES}pillar`} />
      </node>
      <node name="glowing">
        <ClipPlayer ref={glowing} clips={{ ani_xh }} />
        <Picture name="halo" frame={`${PICTURES}halo`} />
        <Picture name="pillar" frame={`${PICTURES}pillar`} />
      </node>
    </node>
  );
}
