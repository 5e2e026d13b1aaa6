import { Align, type Node, type Ref } from "#engine";
import { EfNode_Kelm } from "../../../src/menu/widgets/EfNode_Kelm";
import { TouchEffectNode_Kelm } from "../../../src/menu/widgets/TouchEffectNode_Kelm";
import touchEffect from "../../Kelm_3_common/touchEffect";

/** How the menu answers to what the player does, above its pages. */
export function Answers({ keysGoTo }: { keysGoTo: Ref<Node> }) {
  return (
    <>
      <node name="floatKeys" y={-60}>
        <EfNode_Kelm goal={keysGoTo} />
      </node>
      <node name="touches" zIndex={1}>
        <Align target="screen" left={0} right={0} top={0} bottom={0} />
        <TouchEffectNode_Kelm effPre={touchEffect} />
      </node>
    </>
  );
}
