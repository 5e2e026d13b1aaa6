import { Component, type Sprite, stopTweens, tween } from "#engine";

/** Seconds of a swap, and of a gem that breaks. */
const SLIDE = 0.15;
const BREAK = 0.15;
const HELD = 0.9;

/** A gem of the floor. */
export class GemView extends Component {
  icon!: Sprite;

  show(kind: number, size: number, x: number, y: number): void {
    this.icon.frame = `chamber/gem_${kind}`;
    this.node.setPosition(x, y);
    this.node.scale = size / 64;
    this.icon.node.scale = 1;
  }

  hold(isHeld: boolean): void {
    this.icon.node.scale = isHeld ? HELD : 1;
  }

  slide(x: number, y: number): void {
    stopTweens(this.node);
    tween(this.node).to(SLIDE, { x, y }, "quadOut").start();
  }

  shatter(onEnd: () => void): void {
    tween(this.icon.node).to(BREAK, { scale: 0 }, "quadIn").call(onEnd).start();
  }
}
