import { type Mask, type Node, pointOn, type Rect, stopTweens, TOUCH_END, TouchEvent, tween } from "#engine";
import { BaseUIDialog_Kelm } from "../framework/dialogs/BaseUIDialog_Kelm";

/** How far the frame stands out beside what it frames. */
const FRAME = 24;

/**
 * Leads a new player from button to button: darkens everything but one, points a finger at it, and lets only that one be
 * tapped.
 */
export class GuideDia_Kelm extends BaseUIDialog_Kelm {
  /** Leaves a hole in the dark. */
  mask!: Mask;
  /** Goes round the hole. */
  frame!: Node;
  /** Points down and to the left, unless there is more room on another side. */
  finger!: Node;
  private targetNodeArr: readonly Node[] = [];
  private currIndex = 0;
  private func_comp: (() => void) | null = null;
  /** The hole, in the mask's space. */
  private readonly currRect: Rect = { x: 0, y: 0, width: 0, height: 0 };

  onInit(host: Node, targets: readonly Node[], onEnd?: () => void): void {
    this.onInitBg(host);
    this.targetNodeArr = targets;
    this.func_comp = onEnd ?? null;
    this.pointAt(0);
  }

  /** Buttons may still be on their way, or breathe: the hole goes with them. */
  override lateUpdate(): void {
    this.place();
  }

  protected override onShow(): void {
    this.onInitEvent();
  }

  override onHide(onHidden?: () => void): void {
    this.onRemoveEvent();
    this.node.active = false;
    onHidden?.();
  }

  override onTouchEmptyClose(): void {}

  protected onInitEvent(): void {
    this.bg.on(TOUCH_END, this.onTap, this);
  }

  protected onRemoveEvent(): void {
    this.bg.off(TOUCH_END, this.onTap, this);
  }

  private pointAt(index: number): void {
    this.currIndex = index;
    this.place();
    stopTweens(this.frame);
    this.frame.scale = 1.6;
    tween(this.frame).to(0.35, { scale: 1 }, "backOut").start();
  }

  private place(): void {
    const target = this.targetNodeArr[this.currIndex];
    if (!target?.isValid) return;
    const { mask, frame, finger, currRect: hole } = this;
    target.getWorldBox(false, hole);
    const corner = mask.node.toLocal(hole.x, hole.y);
    hole.x = corner.x;
    hole.y = corner.y;
    mask.drawing.clear();
    mask.drawing.rect(hole.x, hole.y, hole.width, hole.height);
    const x = hole.x + hole.width / 2;
    const y = hole.y + hole.height / 2;
    frame.setPosition(x, y);
    frame.width = hole.width + 2 * FRAME;
    frame.height = hole.height + 2 * FRAME;
    finger.scaleX = x > 0 ? -1 : 1;
    finger.scaleY = y > 0 ? -1 : 1;
    // beside the words, as far as the target allows
    finger.setPosition(x + (finger.scaleX * hole.width) / 4, y - (finger.scaleY * hole.height) / 8);
  }

  private onTap({ touch }: TouchEvent): void {
    const { x, y } = pointOn(this.mask.node, touch.x, touch.y);
    if (!this.mask.drawing.contains(x, y)) return;
    this.targetNodeArr[this.currIndex]?.emit(TOUCH_END, new TouchEvent(TOUCH_END, touch));
    if (this.currIndex + 1 < this.targetNodeArr.length) {
      this.pointAt(this.currIndex + 1);
      return;
    }
    this.func_comp?.();
    this.close();
  }
}
