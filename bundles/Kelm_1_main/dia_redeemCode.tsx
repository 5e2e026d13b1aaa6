import { BlockInput, EditBox, Label, Node, Picture, prefab, ref, Text } from "#engine";
import { RedeemCodeDia_Kelm } from "../../src/rewards/codes/RedeemCodeDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const editBox = ref(EditBox);
const typed = ref(Label);
const btn_sure = ref(Node);
const btn_close = ref(Node);

const [WIDTH, HEIGHT] = [456, 92];

/** It stands so high that the phone's keyboard leaves it in sight. */
export default prefab(
  <node name="dia_redeemCode">
    <RedeemCodeDia_Kelm {...{ bg, actNode, editBox, btn_sure, btn_close }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode} y={170}>
      <Board width={592} height={480}>
        <BlockInput />
        <Title y={232} text="兑换码" />
        <Picture frame="ui/icon/gift" y={98} width={104} height={104} />
        <node name="EditBox" y={-10} width={WIDTH} height={HEIGHT}>
          <EditBox ref={editBox} label={typed} hint="请输入兑换码" maxLength={32} />
          <Picture frame="ui/field_light" type="sliced" width={WIDTH} height={HEIGHT} />
          <Text ref={typed} width={WIDTH - 24} height={60} overflow="shrink" fontSize={36} color={0x2a2320} />
        </node>
        <PushButton name="btn_sure" ref={btn_sure} y={-134} width={320} height={110} text="提交验证" fontSize={48} />
        <RoundButton ref={btn_close} x={280} y={224} />
      </Board>
      <TapHint y={-290} />
    </node>
  </node>,
);
