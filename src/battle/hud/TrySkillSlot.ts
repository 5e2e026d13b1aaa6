import { Component, type Label, type Node, type Sprite } from "#engine";
import { kindOf } from "../../data/skills/skillKinds";
import { writeInLines } from "./inLines";
import { describe, nameOf, showIcon } from "./skillLook";

/** A weapon on offer to be tried out. */
export class TrySkillSlot extends Component {
  icon!: Sprite;
  lbl_name!: Label;
  lbl_desc!: Label;
  /** Says that it costs a video. */
  video!: Sprite;
  superMark!: Node;
  id = 0;

  show(id: number | undefined, isFree: boolean): void {
    this.node.active = id !== undefined;
    if (id === undefined) return;
    this.id = id;
    this.video.node.active = !isFree;
    this.superMark.active = kindOf(id) === "super";
    this.lbl_name.text = nameOf(id);
    writeInLines(this.lbl_desc, describe(id, 1));
    void showIcon(this.icon, id);
  }
}
