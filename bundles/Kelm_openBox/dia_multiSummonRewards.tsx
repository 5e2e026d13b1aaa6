import { Label, Node, Picture, prefab, ref, ScrollArea, ScrollView, Text } from "#engine";
import { Ani_RotateForever } from "../../src/framework/widgets/Ani_RotateForever";
import { BestPiece } from "../../src/progression/equipment/BestPiece";
import { MultiSummonRewardsDia_Kelm } from "../../src/progression/equipment/MultiSummonRewardsDia_Kelm";
import { Piece } from "../../src/progression/equipment/Piece";
import { PieceFrame } from "../Kelm_1_main/parts/role/PieceFrame";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Party } from "../Kelm_3_common/parts/Party";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { Rays } from "../Kelm_3_common/parts/Rays";
import { Title } from "../Kelm_3_common/parts/Title";
import cell from "./prefab/item_multiSummonEquip";

const bg = ref(Node);
const actNode = ref(Node);
const sc = ref(ScrollView);
const btn_continue = ref(Node);
const best = ref(BestPiece);
const mover = ref(Node);
const piece = ref(Piece);
const lbl_name = ref(Label);
const light = ref(Node);

export default prefab(
  <node name="dia_multiSummonRewards">
    <MultiSummonRewardsDia_Kelm {...{ bg, actNode, sc, btn_continue, best, cell }} />
    <Backdrop ref={bg} light={-320}>
      <Party />
    </Backdrop>
    <node name="actNode" ref={actNode}>
      <Title y={470} text="开箱大吉" fontSize={72} />
      <node name="chest" y={-428}>
        <Picture frame="ui/beam" y={392} width={560} height={560} color={0xffe79a} opacity={130} />
        <Picture frame="ui/glow" width={330} height={80} color={0x120d16} />
        <Picture frame="scenery/box_open" anchorY={0} scale={1.12} />
        <Picture frame="ui/glow" y={124} width={300} height={170} color={0xfff3b0} />
      </node>
      <ScrollArea ref={sc} name="sc" y={106} width={720} height={528} />
      <node name="best" y={-262} scale={1.9}>
        <BestPiece ref={best} {...{ mover, piece, lbl_name, light }} />
        <node name="light" ref={light}>
          <Rays radius={150}>
            <Ani_RotateForever speed={20} />
          </Rays>
          <Picture frame="ui/glow" width={260} height={260} />
        </node>
        <node name="mover" ref={mover}>
          <PieceFrame ref={piece} />
        </node>
        <Text name="lbl_name" ref={lbl_name} y={-78} fontSize={21} outline={4} />
      </node>
      <PushButton ref={btn_continue} name="btn_continue" y={-528} width={320} height={114} text="确 定" fontSize={52} />
    </node>
  </node>,
);
