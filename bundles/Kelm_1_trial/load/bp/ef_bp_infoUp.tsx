import { Label, Node, Picture, prefab, ref, Text } from "#engine";
import { InfoUpEF_BP_Kelm } from "../../../../src/trial/packView/InfoUpEF_BP_Kelm";

const arrow = ref(Node);
const lbl = ref(Label);
const star = ref(Node);

/** Between a bracer and a weapon that it makes stronger. */
export default prefab(
  <node name="ef_bp_infoUp">
    <InfoUpEF_BP_Kelm {...{ arrow, lbl, star }} />
    <Picture frame="bp/bonus" type="sliced" width={100} height={38} />
    <node name="arrow" ref={arrow} x={-38}>
      <Picture frame="bp/stronger" y={4} scale={0.86} />
    </node>
    <Text ref={lbl} text="+10%" x={9} y={1} fontSize={24} color={0xffffff} />
    <node name="star" ref={star}>
      <Picture frame="ui/rays" width={170} height={170} color={0xa8f0b0} />
      <Picture frame="ui/spark" width={90} height={90} />
    </node>
  </node>,
);
