import { Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { AttributeRow } from "../../../src/progression/equipment/AttributeRow";
import { Piece } from "../../../src/progression/equipment/Piece";
import { ReplaceRow } from "../../../src/progression/equipment/ReplaceRow";
import { Trend } from "../../../src/progression/equipment/Trend";
import { PieceFrame } from "../../Kelm_1_main/parts/role/PieceFrame";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { Attribute, TrendArrow } from "../parts/Attribute";

const board = ref(Sprite);
const piece = ref(Piece);
const level = ref(Trend);
const rows = [ref(AttributeRow), ref(AttributeRow)];
const lbl_score = ref(Label);
const btn_select = ref(Node);

export default prefab(
  <node width={656} height={160}>
    <ReplaceRow {...{ board, piece, level, rows, lbl_score, btn_select }} />
    <Picture ref={board} type="sliced" width={656} height={160} />
    <PieceFrame ref={piece} x={-252} y={4} />
    <TrendArrow ref={level} x={-206} y={-32} scale={0.8} />
    {rows.map((row, i) => (
      <node x={-18} y={i === 0 ? 34 : -24}>
        <Attribute ref={row} y={0} width={336} fontSize={28} hasChange />
      </node>
    ))}
    <Text ref={lbl_score} x={232} y={43} fontSize={32} color={0xfffbe6} outline={6} />
    <PushButton
      name="btn_select"
      ref={btn_select}
      x={232}
      y={-25}
      width={148}
      height={76}
      text="选 择"
      fontSize={38}
      skin="gold"
    />
  </node>,
);
