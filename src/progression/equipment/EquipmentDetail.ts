import { Component, type Label, type Node } from "#engine";
import type { EquipmentData } from "../../data/EquipmentData";
import { PlayerInfoUtils_Kelm } from "../PlayerInfoUtils_Kelm";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";
import type { Piece } from "./Piece";

/** Of names, by quality. */
const NAME_COLORS = [0xffffff, 0x8df640, 0x4ff2fc, 0xef86fe, 0xfcd14d, 0xfe6262];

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
    this.piece.show(item);
    this.lbl_name.text = EquipmentUtils_Kelm.getEquipmentFullName(type, lv, quality);
    this.lbl_name.node.color = NAME_COLORS[quality] ?? 0xffffff;
    this.lbl_info.text = infoTypeArr
      .map((info, i) => `${PlayerInfoUtils_Kelm.getInfoNameByInfoType(info)}   ${infoValueArr[i]}`)
      .join("\n");
    const ground = Math.max(0, Math.min(quality - 2, this.grounds.length - 1));
    this.grounds.forEach((node, i) => {
      node.active = i === ground;
    });
  }
}
