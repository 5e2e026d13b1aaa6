import { Align, Label, Layout, type NodeProps, Picture, ref, Sprite, Text } from "#engine";
import { ScoreChangeNode_Kelm } from "../../../src/menu/bars/ScoreChangeNode_Kelm";

const Fill = () => <Align left={0} right={0} top={0} bottom={0} />;

/** A ribbon as large as its node, which tells how much stronger or weaker the hero has become. */
export function ScoreChange({ width = 620, height = 122, children, ...place }: NodeProps) {
  const bg = ref(Sprite);
  const lbl_curr = ref(Label);
  const lbl_increase = ref(Label);
  const lbl_reduce = ref(Label);
  const words = { fontSize: 0.69 * height, outline: 8 };
  const change = { ...words, fontSize: 0.49 * height };
  return (
    <node width={width} height={height} {...place}>
      {children}
      <node name="scoreChange">
        <Fill />
        <ScoreChangeNode_Kelm
          {...{ bg, lbl_curr, lbl_increase, lbl_reduce }}
          sfArr_bg={["ui/ribbon", "ui/ribbon_blue"]}
        />
        <Picture ref={bg} type="sliced">
          <Fill />
        </Picture>
        <node name="words" height={100}>
          <Layout spacingX={18} />
          <Text name="current" ref={lbl_curr} {...words} color={0xfff6df} />
          <Text name="increase" ref={lbl_increase} {...change} color={0x8df640} />
          <Text name="reduce" ref={lbl_reduce} {...change} color={0xffa08a} />
        </node>
      </node>
    </node>
  );
}
