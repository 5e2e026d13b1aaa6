import { Align, BlockInput, Button, ClipPlayer, Label, Node, Picture, type Ref, ref, Text } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../../src/data/Config_Asset_Kelm";
import { Roomy } from "../../../../src/menu/widgets/Roomy";
import { EquipmentDetail } from "../../../../src/progression/equipment/EquipmentDetail";
import { EquipmentNode_Kelm } from "../../../../src/progression/equipment/EquipmentNode_Kelm";
import { EquipmentNodeContainer_Kelm } from "../../../../src/progression/equipment/EquipmentNodeContainer_Kelm";
import { SLOTS } from "../../../../src/progression/equipment/grades";
import { Piece } from "../../../../src/progression/equipment/Piece";
import { Flash } from "../../../Kelm_3_common/parts/Flash";
import { PieceFrame, PiecePictures, pieceParts } from "./PieceFrame";

/** Where the hero stands between level and box: distances from the page's edges, and the height that is usual. */
export const STAGE = { top: 186, bottom: 400, usual: 468 };

/** Three stand on each side of the hero. */
function Slot({ ref: slot, type }: { ref: Ref<EquipmentNode_Kelm>; type: number }) {
  const parts = pieceParts();
  const i_type = ref(Node);
  const ani_change = ref(ClipPlayer);
  return (
    <node name={`equipment_${type}`} x={type < 3 ? -275 : 275} y={(1 - (type % 3)) * 146} width={122} height={136}>
      <EquipmentNode_Kelm ref={slot} {...{ type, i_type, ani_change, ...parts }} />
      <Button />
      <PiecePictures {...parts} />
      <node name="i_type" ref={i_type} opacity={130}>
        <Picture frame={`${Asset.APKArr_SF_Equipment[type]}1`} y={2} width={76} height={76} isGrey />
      </node>
      <Flash ref={ani_change} size={140} />
      <Picture frame="ui/tag" type="sliced" y={58} width={82} height={36} />
      <Text text={SLOTS[type]?.word ?? ""} y={59} fontSize={23} color={0xf7e9c8} />
    </node>
  );
}

/** Tells what a worn piece gives. */
function Detail({ ref: detail }: { ref: Ref<EquipmentDetail> }) {
  const piece = ref(Piece);
  const lbl_name = ref(Label);
  const lbl_info = ref(Label);
  const grounds = [ref(Node), ref(Node), ref(Node), ref(Node)];
  const [width, height] = [456, 190];
  return (
    <node name="equipmentDetail" {...{ width, height }}>
      <EquipmentDetail ref={detail} {...{ piece, lbl_name, lbl_info, grounds }} />
      <BlockInput />
      {grounds.map((ground, i) => (
        <node ref={ground}>
          <Picture frame={`ui/tip_${i + 2}`} type="sliced" {...{ width, height }} />
        </node>
      ))}
      <PieceFrame ref={piece} x={-142} y={4} />
      <Text
        ref={lbl_name}
        x={68}
        y={50}
        width={266}
        height={44}
        align="left"
        overflow="shrink"
        fontSize={33}
        outline={5}
      />
      <Text ref={lbl_info} x={-65} y={-26} anchorX={0} align="left" fontSize={26} lineHeight={42} color={0xf3e6cb} />
    </node>
  );
}

interface Props {
  slots: readonly Ref<EquipmentNode_Kelm>[];
}

/** What the hero wears, around him, and what each piece gives. */
export function Equipment({ slots }: Props) {
  const equipmentDetail = ref(EquipmentDetail);
  return (
    <node name="equipment">
      <Align left={0} right={0} top={STAGE.top} bottom={STAGE.bottom} />
      <EquipmentNodeContainer_Kelm equipmentDetail={equipmentDetail} />
      <node name="slots">
        <Roomy usual={STAGE.usual} isSpread />
        {slots.map((slot, type) => (
          <Slot ref={slot} type={type} />
        ))}
      </node>
      <Detail ref={equipmentDetail} />
    </node>
  );
}
