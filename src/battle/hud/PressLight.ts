import {
  Component,
  isUnder,
  type Sprite,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type TouchEvent,
} from "#engine";

/** Lights something up as long as a finger lies on it. */
export class PressLight extends Component {
  light!: Sprite;

  override onEnable(): void {
    this.hide();
    this.node.on(TOUCH_START, this.show, this);
    this.node.on(TOUCH_MOVE, this.follow, this);
    this.node.on(TOUCH_END, this.hide, this);
    this.node.on(TOUCH_CANCEL, this.hide, this);
  }

  override onDisable(): void {
    this.node.off(TOUCH_START, this.show, this);
    this.node.off(TOUCH_MOVE, this.follow, this);
    this.node.off(TOUCH_END, this.hide, this);
    this.node.off(TOUCH_CANCEL, this.hide, this);
  }

  private show(): void {
    this.light.node.opacity = 255;
  }

  private follow({ touch }: TouchEvent): void {
    this.light.node.opacity = isUnder(this.node, touch.x, touch.y) ? 255 : 0;
  }

  private hide(): void {
    this.light.node.opacity = 0;
  }
}
