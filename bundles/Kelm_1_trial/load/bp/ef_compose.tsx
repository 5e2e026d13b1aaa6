import { Node, Picture, prefab, ref } from "#engine";
import { ComposeEF_BP_Kelm } from "../../../../src/trial/packView/ComposeEF_BP_Kelm";

const SPARKS = 9;

const ring = ref(Node);
const light = ref(Node);
const sparks = ref(Node);

/** Two pieces of gear become one. */
export default prefab(
  <node name="ef_compose">
    <ComposeEF_BP_Kelm {...{ ring, light, sparks }} />
    <node name="light" ref={light}>
      <Picture frame="ui/glow" width={300} height={300} color={0xffe27a} />
      <Picture frame="ui/rays" width={260} height={260} color={0xfff1a8} />
    </node>
    <node name="ring" ref={ring}>
      <Picture frame="bp/halo" type="sliced" width={150} height={150} />
    </node>
    <node name="sparks" ref={sparks}>
      {Array.from({ length: SPARKS }, (_, i) => (
        <Picture frame="ui/spark" color={i % 2 ? 0xffe27a : 0xffffff} />
      ))}
    </node>
  </node>,
);
