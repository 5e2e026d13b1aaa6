import { Align, type Clip, ClipPlayer, Mask, Node, Picture, prefab, ref, Sprite } from "#engine";
import { WidgetToCanvas } from "../../src/framework/widgets/WidgetToCanvas";
import { GuideDia_Kelm } from "../../src/menu/GuideDia_Kelm";

const bg = ref(Node);
const actNode = ref(Node);
const mask = ref(Mask);
const frame = ref(Node);
const finger = ref(Node);

/** Taps the button, twice in a row. */
const tapping: Clip = {
  length: 1.3,
  loop: true,
  tracks: (["x", "y"] as const).map((field) => ({
    node: "hand",
    field,
    keys: [
      [0, 26],
      [0.2, 0, "quadIn"],
      [0.4, 26, "quadOut"],
      [0.6, 0, "quadIn"],
      [0.85, 26, "quadOut"],
    ],
  })),
};

export default prefab(
  <node name="dia_guide">
    <GuideDia_Kelm {...{ bg, actNode, mask, frame, finger }} />
    <node name="bg" ref={bg}>
      <WidgetToCanvas />
    </node>
    <node name="actNode" ref={actNode}>
      <node name="mask">
        <Mask ref={mask} type="drawn" isInverted />
        <Picture frame="ui/plain" type="sliced" color={0x1a131f} opacity={189}>
          <Align target="screen" left={0} right={0} top={0} bottom={0} />
        </Picture>
      </node>
      <node name="frame" ref={frame}>
        <Sprite frame="ui/focus" type="sliced" />
      </node>
      <node name="finger" ref={finger}>
        <ClipPlayer clips={{ tapping }} playOnLoad />
        <node name="hand">
          <Picture frame="ui/finger" anchorX={0.47} anchorY={0.93} angle={124} />
        </node>
      </node>
    </node>
  </node>,
);
