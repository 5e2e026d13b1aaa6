import { Label, Node, Picture, prefab, ref, Text } from "#engine";
import { GetEquipmentDia_Kelm } from "../../src/progression/equipment/GetEquipmentDia_Kelm";
import { PiecePanel } from "../../src/progression/equipment/PiecePanel";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Party } from "../Kelm_3_common/parts/Party";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Panel } from "./parts/Panel";

const bg = ref(Node);
const actNode = ref(Node);
const wornPanel = ref(PiecePanel);
const foundPanel = ref(PiecePanel);
const lbl_score = ref(Label);
const offer = ref(Node);
const arrow = ref(Node);
const btn_equip = ref(Node);
const btn_discard = ref(Node);
const hint = ref(Node);

export default prefab(
  <node name="dia_getEquipment">
    <GetEquipmentDia_Kelm
      {...{ bg, actNode, wornPanel, foundPanel, lbl_score, offer, arrow, btn_equip, btn_discard, hint }}
    />
    <Backdrop ref={bg} light={-20}>
      <Party />
    </Backdrop>
    <node name="actNode" ref={actNode}>
      <Panel ref={wornPanel} name="current" />
      <node name="offer" ref={offer}>
        <node name="arrow" ref={arrow} y={222}>
          <Picture frame="onward" />
        </node>
        <Picture frame="ui/glow" y={-22} width={900} height={640} color={0xffb43c} opacity={200} />
        <Panel ref={foundPanel} name="new" y={-22} isTall>
          <Picture frame="ui/plain" type="sliced" y={-84} width={540} height={3} color={0xc99a3b} />
          <Text text="战力" x={-118} y={-130} font="brush" fontSize={48} color={0xffe9b8} outline={6} />
          <Text ref={lbl_score} x={-42} y={-130} anchorX={0} fontSize={58} color={0xfffbe6} outline={9} />
          <node name="flag" x={282} y={182} angle={-10}>
            <Picture frame="ui/flag_red" />
            <Text text="新" y={1} font="brush" fontSize={38} color={0xfff6df} />
          </node>
        </Panel>
        <PushButton
          name="btn_discard"
          ref={btn_discard}
          x={-166}
          y={-298}
          width={264}
          height={124}
          text="分 解"
          skin="paper"
          fontSize={48}
        />
        <PushButton
          name="btn_equip"
          ref={btn_equip}
          x={150}
          y={-298}
          width={324}
          height={124}
          text="装 备"
          fontSize={58}
        />
      </node>
      <node name="hint" ref={hint} y={-180}>
        <TapHint text="点击任意处关闭" />
      </node>
    </node>
  </node>,
);
