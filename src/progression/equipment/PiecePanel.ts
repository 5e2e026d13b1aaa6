import { Component, type Label, type Sprite } from "#engine";
import type { EquipmentData } from "../../data/EquipmentData";
import { type AttributeRow, alignTrends } from "./AttributeRow";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";
import type { Piece } from "./Piece";

/** Tells all about a piece: name, level, slot and what it gives. One of level 0 stands for none. */
export class PiecePanel extends Component {
  board!: Sprite;
  piece!: Piece;
  lbl_type!: Label;
  lbl_name!: Label;
  rows!: readonly AttributeRow[];

  /** With what is worn in its place, the changes are told too. */
  show(item: EquipmentData, worn: EquipmentData | null = item): void {
    const { type, lv, quality, infoTypeArr, infoValueArr } = item;
    this.board.frame = `ui/tip_${quality}`;
    this.piece.show(item);
    this.lbl_type.text = EquipmentUtils_Kelm.getEquipmentTypeDescByType(type);
    this.lbl_name.text = lv > 0 ? EquipmentUtils_Kelm.getEquipmentFullName(type, lv, quality) : "无装备";
    EquipmentUtils_Kelm.setEquipmentNameLabelNodeColor(this.lbl_name.node, quality);
    this.rows.forEach((row, i) => {
      const info = infoTypeArr[i];
      row.node.active = info !== undefined;
      if (info !== undefined) row.show(info, infoValueArr[i] ?? 0, worn?.infoValueArr[i] ?? 0);
    });
    alignTrends(this.rows);
  }
}
