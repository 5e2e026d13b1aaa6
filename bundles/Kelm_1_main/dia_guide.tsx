import { Node, prefab, ref } from "#engine";
import { Spotlight as Light } from "../../src/framework/widgets/Spotlight";
import { WidgetToCanvas } from "../../src/framework/widgets/WidgetToCanvas";
import { GuideDia_Kelm } from "../../src/menu/GuideDia_Kelm";
import { Spotlight } from "../Kelm_3_common/parts/Spotlight";
import { Finger } from "./parts/Finger";

const bg = ref(Node);
const actNode = ref(Node);
const light = ref(Light);
const finger = ref(Node);

export default prefab(
  <node name="dia_guide">
    <GuideDia_Kelm {...{ bg, actNode, light, finger }} />
    <node name="bg" ref={bg}>
      <WidgetToCanvas />
    </node>
    <node name="actNode" ref={actNode}>
      <Spotlight light={light} />
      <Finger ref={finger} />
    </node>
  </node>,
);
