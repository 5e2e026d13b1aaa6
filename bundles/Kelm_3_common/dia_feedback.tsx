import { BlockInput, EditBox, Label, Layout, Node, Picture, prefab, ref, Text, Toggle } from "#engine";
import { FeedbackDia_Kelm } from "../../src/menu/feedback/FeedbackDia_Kelm";
import { Backdrop } from "./parts/Backdrop";
import { Board } from "./parts/Board";
import { Heading } from "./parts/Heading";
import { PushButton } from "./parts/PushButton";
import { RoundButton } from "./parts/RoundButton";
import { TapHint } from "./parts/TapHint";
import { Title } from "./parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const togglenode = ref(Node);
const editBox = ref(EditBox);
const typed = ref(Label);
const btn_submit = ref(Node);
const btn_close = ref(Node);

const WIDTH = 496;

const Complaint = ({ text }: { text: string }) => {
  const mark = ref(Node);
  return (
    <node width={240} height={76}>
      <Toggle mark={mark} />
      <Picture frame="ui/field" type="sliced" width={240} height={76} />
      <Picture frame="ui/field_light" type="sliced" x={-86} width={46} height={46} />
      <node ref={mark} x={-84} y={2}>
        <Picture frame="ui/check" />
      </node>
      <Text name="dec" text={text} x={-52} anchorX={0} fontSize={32} color={0x2a2320} />
    </node>
  );
};

export default prefab(
  <node name="dia_feedback">
    <FeedbackDia_Kelm {...{ bg, actNode, togglenode, btn_submit, btn_close }} EditBox={editBox} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode} y={90}>
      <Board width={592} height={760}>
        <BlockInput />
        <Title y={372} text="反馈与建议" fontSize={54} />
        <Heading y={270} text="反馈原因" width={WIDTH} />
        <node name="togglenode" ref={togglenode} y={150} width={WIDTH}>
          <Layout type="grid" spacingX={16} spacingY={14} />
          {["虚假宣传", "数据丢失", "游戏卡顿", "广告异常"].map((text) => (
            <Complaint text={text} />
          ))}
        </node>
        <Heading y={20} text="具体描述" width={WIDTH} />
        <node name="EditBox" y={-106} width={WIDTH} height={180}>
          <EditBox
            ref={editBox}
            label={typed}
            hint="您的建议对我们很重要"
            maxLength={200}
            isMultiline={true}
            enabled={false}
          />
          <Picture frame="ui/field_light" type="sliced" width={WIDTH} height={180} />
          <Text
            ref={typed}
            width={WIDTH - 40}
            height={148}
            overflow="shrink"
            align="left"
            verticalAlign="top"
            fontSize={28}
            color={0x2a2320}
          />
        </node>
        <PushButton name="btn_submit" ref={btn_submit} y={-276} width={280} height={106} text="提交" fontSize={48} />
        <RoundButton ref={btn_close} x={280} y={362} />
      </Board>
      <TapHint y={-426} />
    </node>
  </node>,
);
