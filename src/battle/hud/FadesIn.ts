import { Component, stopTweens, tween } from "#engine";

/** Seconds. */
const FADE = 0.2;

/** Lets a view come gently over the battle each time that it opens. */
export class FadesIn extends Component {
  override onEnable(): void {
    stopTweens(this.node);
    this.node.opacity = 0;
    tween(this.node).to(FADE, { opacity: 255 }).start();
  }
}
