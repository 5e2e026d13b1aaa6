import { Align, Mask, Node, Picture, prefab, ref, Sprite } from "#engine";
import { WidgetToCanvas } from "../../src/framework/widgets/WidgetToCanvas";
import { GuideDia_Kelm } from "../../src/menu/GuideDia_Kelm";
import { Finger } from "./parts/Finger";

const bg = ref(Node);
const actNode = ref(Node);
const mask = ref(Mask);
const frame = ref(Node);
const finger = ref(Node);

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
      <Finger ref={finger} />
    </node>
  </node>,
);
