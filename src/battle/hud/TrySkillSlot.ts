import { Component, type Label, type Node, type Sprite } from "#engine";
import { kindOf } from "../../data/skills/skillKinds";
import { describe, inLines, nameOf, showIcon } from "./skillLook";

/** Characters for which a line of its text has room, and lines for which the slot has. */
const ROOM = 11;
const ROWS = 3;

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
    this.lbl_desc.text = inLines(describe(id, 1), ROOM, ROWS);
    void showIcon(this.icon, id);
  }
}
