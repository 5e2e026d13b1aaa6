import { Component, type Label, type Node, type Sprite } from "#engine";
import type { EquipmentData } from "../../data/EquipmentData";
import { PlayerInfoUtils_Kelm } from "../PlayerInfoUtils_Kelm";
import { type AttributeRow, alignTrends, writeScoreChange } from "./AttributeRow";
import type { Piece } from "./Piece";
import type { Trend } from "./Trend";

/** A piece that could take the place of a worn one, and what would change. */
export class ReplaceRow extends Component {
  board!: Sprite;
  piece!: Piece;
  level!: Trend;
  rows!: readonly AttributeRow[];
  lbl_score!: Label;
  btn_select!: Node;

  show(item: EquipmentData, worn: EquipmentData | null): void {
    this.board.frame = `ui/tip_${item.quality}`;
    this.piece.show(item);
    this.level.show(item.lv - (worn?.lv ?? 0));
    this.rows.forEach((row, i) => {
      const type = item.infoTypeArr[i];
      if (type !== undefined) row.show(type, item.infoValueArr[i] ?? 0, worn?.infoValueArr[i] ?? 0);
    });
    alignTrends(this.rows);
    const { getEquipmentScore } = PlayerInfoUtils_Kelm;
    writeScoreChange(this.lbl_score, getEquipmentScore(item) - getEquipmentScore(worn));
  }
}
