import { Label, Layout, type NodeProps, Picture, ref, Sprite, Text } from "#engine";
import { ScoreChangeNode_Kelm } from "../../../src/menu/bars/ScoreChangeNode_Kelm";

/** A ribbon that tells how much stronger or weaker the hero has become. */
export function ScoreChange({ children: _, ...place }: NodeProps) {
  const bg = ref(Sprite);
  const lbl_curr = ref(Label);
  const lbl_increase = ref(Label);
  const lbl_reduce = ref(Label);
  const words = { fontSize: 84, outline: 8 };
  return (
    <node {...place}>
      <node name="scoreChange">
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
    </node>
  );
}
