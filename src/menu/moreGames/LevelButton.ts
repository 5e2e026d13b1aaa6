import { Button, Component, type Label, type Node } from "#engine";

/** A level of a game of the fair: won, next, or still locked. */
export class LevelButton extends Component {
  lbl_idx!: Label;
  won!: Node;
  next!: Node;
  locked!: Node;

  show(level: number, progress: number): void {
    this.lbl_idx.text = String(level);
    this.won.active = level <= progress;
    this.next.active = level === progress + 1;
    this.locked.active = level > progress + 1;
    this.lbl_idx.node.opacity = this.locked.active ? 170 : 255;
    const button = this.node.getComponent(Button);
    if (button) button.interactable = !this.locked.active;
  }
}
