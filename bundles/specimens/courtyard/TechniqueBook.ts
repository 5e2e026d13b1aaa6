import { CLICK, Component, type ListView, type Node, tween } from "#engine";
import { SkillConfigMap } from "../../../src/data/skills/SkillConfigMap";
import { hear } from "./hear";
import { TechniqueRow } from "./TechniqueRow";

/** A dialog with all that the hero can learn. */
export class TechniqueBook extends Component {
  dialog!: Node;
  board!: Node;
  list!: ListView;
  openButton!: Node;
  closeButton!: Node;

  override onLoad(): void {
    this.openButton.on(CLICK, this.open, this);
    this.closeButton.on(CLICK, this.close, this);
    this.dialog.active = false;
  }

  private open(): void {
    hear("ef_showUI");
    this.dialog.active = true;
    this.list.show([...SkillConfigMap.values()], (row, skill) => row.getComponent(TechniqueRow)?.show(skill));
    this.board.scale = 0.8;
    tween(this.board).to(0.25, { scale: 1 }, "backOut").start();
  }

  private close(): void {
    hear("ef_btn");
    this.dialog.active = false;
  }
}
