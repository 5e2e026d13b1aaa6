import { Label, Node, Picture, prefab, ref, Text } from "#engine";
import { InfoDetailDia_Kelm, TOLD } from "../../src/progression/equipment/InfoDetailDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const lbl_score = ref(Label);
const values = TOLD.map(() => ref(Label));
const btn_close = ref(Node);

export default prefab(
  <node name="dia_infoDetail">
    <InfoDetailDia_Kelm {...{ bg, actNode, lbl_score, values, btn_close }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode}>
      <Board width={592} height={760}>
        <Picture frame="ui/pennant" type="sliced" y={262} width={420} height={72} />
        <Text
          text="战力"
          x={-76}
          y={263}
          font="brush"
          fontSize={44}
          color={0xffe9b8}
          outline={4}
          outlineColor={0x7c2a20}
        />
        <Text
          ref={lbl_score}
          x={-12}
          y={263}
          anchorX={0}
          fontSize={44}
          color={0xfff6df}
          outline={5}
          outlineColor={0x7c2a20}
        />
        {TOLD.map(([, words], i) => (
          <Picture frame="ui/field" type="sliced" y={176 - i * 68} width={484} height={60}>
            <Text text={words} x={-220} anchorX={0} fontSize={28} color={0x2a2320} />
            <Text ref={values[i]} x={220} anchorX={1} fontSize={31} color={0x7c2a20} />
          </Picture>
        ))}
        <Text
          text="属性的提升可以更为轻松的进行关卡的挑战"
          y={-294}
          width={500}
          height={40}
          overflow="shrink"
          fontSize={24}
          color={0x7a6650}
        />
        <Title y={374} text="属 性" width={330} fontSize={66} />
        <RoundButton ref={btn_close} x={280} y={364} />
      </Board>
      <TapHint y={-428} />
    </node>
  </node>,
);
