import { Label, Layout, Node, prefab, ref, Text } from "#engine";
import { BeginnerQuestDia_Kelm } from "../../src/rewards/beginner/BeginnerQuestDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const btn_goto = ref(Node);
const rewardLayout = ref(Node);
const lbl_desc = ref(Label);
const lbl_progress = ref(Label);

export default prefab(
  <node name="dia_beginnerQuest">
    <BeginnerQuestDia_Kelm {...{ bg, actNode, btn_goto, rewardLayout, lbl_desc, lbl_progress }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode}>
      <Board width={580} height={500} />
      <Title text="目 标" y={226} fontSize={60} width={420} />
      <Text ref={lbl_desc} y={112} width={500} height={50} overflow="shrink" fontSize={36} color={0x2a2320} />
      <Text ref={lbl_progress} y={62} fontSize={30} color={0x8a5a2a} />
      <node name="rewardLayout" ref={rewardLayout} y={-32} height={118}>
        <Layout spacingX={16} />
      </node>
      <PushButton ref={btn_goto} y={-166} width={280} height={100} text="前 往" fontSize={50} />
      <TapHint y={-310} />
    </node>
  </node>,
);
