import { type Clip, ClipPlayer, type Node, Picture, type Ref, ref } from "#engine";
import { DropItemLight_Yellow_Kelm } from "../../../src/battle/arena/drops/DropItemLight_Yellow_Kelm";

const PICTURES = "load/prefab/dropItem/";

const ani_cx: Clip = {
  length: 0.3,
  tracks: [
    {
      node: "pillar",
      field: "scaleY",
      keys: [
        [0, 0],
        [0.3, 1, "backOut"],
      ],
    },
    {
      node: "pillar",
      field: "scaleX",
      keys: [
        [0, 1.5],
        [0.3, 1, "quadOut"],
      ],
    },
  ],
};

const ani_xh: Clip = {
  length: 1.4,
  loop: true,
  tracks: [
    {
      node: "pillar",
      field: "opacity",
      keys: [
        [0, 255],
        [0.7, 150, "sineInOut"],
        [1.4, 255, "sineInOut"],
      ],
    },
    {
      node: "halo",
      field: "scale",
      keys: [
        [0, 0.85],
        [0.7, 1.1, "sineInOut"],
        [1.4, 0.85, "sineInOut"],
      ],
    },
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
