import { Component, line } from "#engine";
import { MathUtils } from "../utils/MathUtils";

/** What the word comes and goes by, in a second. */
const HASTE = 600;

/** Tells whoever waits that nothing comes over the line at the moment, and that the game goes on trying. */
export class WeakLineWord extends Component {
  override update(dt: number): void {
    this.node.opacity = MathUtils.approach(this.node.opacity, line.isWeak ? 255 : 0, HASTE * dt);
  }
}
