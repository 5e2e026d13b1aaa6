import { Layout, Node, Picture, prefab, ref, ScrollArea, ScrollView } from "#engine";
import { MultiSummonReplaceEquipmentDia_Kelm } from "../../src/progression/equipment/MultiSummonReplaceEquipmentDia_Kelm";
import { PiecePanel } from "../../src/progression/equipment/PiecePanel";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { Title } from "../Kelm_3_common/parts/Title";
import { Panel } from "./parts/Panel";
import row from "./prefab/item_multiSummonReplaceEquipment";

const bg = ref(Node);
const actNode = ref(Node);
const current = ref(PiecePanel);
const sc = ref(ScrollView);
const btn_continue = ref(Node);
const btn_auto = ref(Node);

export default prefab(
  <node name="dia_multiSummonReplaceEquipment">
    <MultiSummonReplaceEquipmentDia_Kelm {...{ bg, actNode, current, sc, btn_continue, btn_auto, row }} />
    <Backdrop ref={bg} light={300} />
    <node name="actNode" ref={actNode}>
      <Title y={540} text="更换装备" fontSize={64} />
      <Panel ref={current} y={348} />
      <node name="onward" y={184}>
        <Picture frame="onward" scale={0.7} />
      </node>
      <ScrollArea ref={sc} name="sc" y={-150} width={680} height={566}>
        <Layout type="column" spacingY={12} />
      </ScrollArea>
      <PushButton
        name="btn_continue"
        ref={btn_continue}
        x={-176}
        y={-518}
        width={260}
        height={114}
        text="确 定"
        skin="paper"
        fontSize={48}
      />
      <PushButton
        name="btn_auto"
        ref={btn_auto}
        x={140}
        y={-518}
        width={340}
        height={114}
        text="一 键 穿 戴"
        fontSize={50}
      />
    </node>
  </node>,
);
