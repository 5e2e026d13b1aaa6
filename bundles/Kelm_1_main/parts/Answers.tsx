import { Align, Label, Layout, type Node, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { ScoreChangeNode_Kelm } from "../../../src/menu/bars/ScoreChangeNode_Kelm";
import { EfNode_Kelm } from "../../../src/menu/widgets/EfNode_Kelm";
import { TouchEffectNode_Kelm } from "../../../src/menu/widgets/TouchEffectNode_Kelm";
import touchEffect from "../../Kelm_3_common/touchEffect";

/** How the menu answers to what the player does, above its pages. */
export function Answers({ keysGoTo }: { keysGoTo: Ref<Node> }) {
  const bg = ref(Sprite);
  const lbl_curr = ref(Label);
  const lbl_increase = ref(Label);
  const lbl_reduce = ref(Label);
  const words = { fontSize: 84, outline: 8 };
  return (
    <>
      <node name="floatKeys" y={-60}>
        <EfNode_Kelm goal={keysGoTo} />
      </node>
      <node name="scoreChange" y={190}>
        <ScoreChangeNode_Kelm
          {...{ bg, lbl_curr, lbl_increase, lbl_reduce }}
          sfArr_bg={["ui/ribbon", "ui/ribbon_blue"]}
        />
        <Picture ref={bg} type="sliced" width={620} height={122} />
        <node name="words" height={100}>
          <Layout spacingX={18} />
          <Text name="current" ref={lbl_curr} {...words} color={0xfff6df} />
          <Text name="increase" ref={lbl_increase} {...words} fontSize={60} color={0x8df640} />
          <Text name="reduce" ref={lbl_reduce} {...words} fontSize={60} color={0xffa08a} />
        </node>
      </node>
      <node name="touches" zIndex={1}>
        <Align target="screen" left={0} right={0} top={0} bottom={0} />
        <TouchEffectNode_Kelm effPre={touchEffect} />
      </node>
    </>
  );
}
