import { Align, ClipPlayer, type Node, Picture, type Ref, ref, Sprite } from "#engine";
import { ExpBarNode_Kelm } from "../../../../src/battle/hud/ExpBarNode_Kelm";

/** The bar across the upper edge; it shines when it is full. */
export function ExpBar({ ref: bar, node }: { ref: Ref<ExpBarNode_Kelm>; node?: Ref<Node> }) {
  const expBar = ref(Sprite);
  const ani_2 = ref(ClipPlayer);
  return (
    <node name="expBar" ref={node} height={28}>
      <Align left={64} right={22} top={26} />
      <ExpBarNode_Kelm ref={bar} {...{ expBar, ani_2 }} sf_1="load/hud/exp" sf_2="load/hud/exp_full" />
      <Picture name="bed" frame="ui/bar" type="sliced" height={28}>
        <Align left={0} right={0} />
      </Picture>
      <Picture name="bar" ref={expBar} frame="load/hud/exp" type="filled" fillRange={0} height={20}>
        <Align left={4} right={4} />
      </Picture>
      <node name="shine">
        <ClipPlayer ref={ani_2} clips={{ shine }} />
        <Picture name="light" frame="ui/glow" width={760} height={130} color={0xffe07a} opacity={0} />
      </node>
    </node>
  );
}

const shine = {
  length: 0.6,
  tracks: [
    {
      node: "light",
      field: "opacity",
      keys: [
        [0, 0],
        [0.12, 230],
        [0.6, 0],
      ],
    },
    {
      node: "light",
      field: "scaleX",
      keys: [
        [0, 0.3],
        [0.3, 1.1, "quadOut"],
      ],
    },
  ],
} as const;
