import { Component, type Label, stopTweens, tween } from "#engine";

/** A text that stays for a moment and fades. */
export class FloatTextUI extends Component {
  label!: Label;

  show(text: string, onGone: () => void): void {
    const { node } = this.label;
    stopTweens(node);
    node.y = 0;
    node.opacity = 255;
    this.label.text = text;
    tween(node).delay(0.5).to(1.5, { opacity: 0 }).delay(0.5).call(onGone).start();
  }
}
