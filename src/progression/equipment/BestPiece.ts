import { Component, type Label, type Node, Sprite, stopTweens, tween } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import type { EquipmentData } from "../../data/EquipmentData";
import { AudioMag } from "../../framework/audio/AudioMag";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";
import type { Piece } from "./Piece";

/** Seconds in which it comes forward, and in which its light and its name appear. */
const COMING = 0.45;
const SHINING = 0.3;

/** The finest of many pieces steps out of their midst, large, and is called by its name. */
export class BestPiece extends Component {
  /** Moves from the piece's place among the others to the place of this node. */
  mover!: Node;
  piece!: Piece;
  lbl_name!: Label;
  /** Behind it, in the colour of its quality. */
  light!: Node;

  override onLoad(): void {
    this.node.active = false;
  }

  /** `cell` shows it among the others, and is left empty. */
  stepOut(item: EquipmentData, cell: Node): void {
    const { node, mover, light, lbl_name } = this;
    node.active = true;
    this.piece.show(item);
    lbl_name.text = EquipmentUtils_Kelm.getEquipmentFullName(item.type, item.lv, item.quality);
    EquipmentUtils_Kelm.setEquipmentNameLabelNodeColor(lbl_name.node, item.quality);
    for (const ray of light.getComponentsInChildren(Sprite)) ray.node.color = lbl_name.node.color;
    AudioMag.getInstance().playSound(Config.SEF_BOXOPEN + item.quality);
    const { x, y } = node.toLocal(cell.worldX, cell.worldY);
    mover.setPosition(x, y);
    mover.scale = cell.scale / node.scale;
    tween(mover).to(COMING, { x: 0, y: 0, scale: 1 }, "backOut").start();
    for (const part of [light, lbl_name.node]) {
      part.opacity = 0;
      tween(part)
        .delay(COMING / 2)
        .to(SHINING, { opacity: 255 })
        .start();
    }
    stopTweens(cell);
    tween(cell).to(SHINING, { opacity: 70 }).start();
  }
}
