import { Component, type Label, type Node } from "#engine";
import type { EquipmentData } from "../../data/EquipmentData";
import { colorPanel } from "../../framework/items/quality";
import { PlayerInfoUtils_Kelm } from "../PlayerInfoUtils_Kelm";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";
import type { Piece } from "./Piece";

/** A small panel that tells what a piece is and gives. */
export class EquipmentDetail extends Component {
  lbl_name!: Label;
  /** A line for each attribute. */
  lbl_info!: Label;
  piece!: Piece;
  /** Behind the qualities up to 2, and behind each one above. */
  grounds!: readonly Node[];

  show(item: EquipmentData): void {
    const { type, lv, quality, infoTypeArr, infoValueArr } = item;
    colorPanel(quality, this.lbl_name, this.grounds);
    this.piece.show(item);
    this.piece.lbl_lv.text = `Lv.${lv}`;
    this.lbl_name.text = EquipmentUtils_Kelm.getEquipmentFullName(type, lv, quality);
    this.lbl_info.text = infoTypeArr
      .map((info, i) => `${PlayerInfoUtils_Kelm.getInfoNameByInfoType(info)}   ${infoValueArr[i]}`)
      .join("\n");
  }
}
