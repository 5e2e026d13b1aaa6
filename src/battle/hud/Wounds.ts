import { Component, type Label, stopTweens, tween } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";

/** Seconds in which blows still count as one. */
const TOGETHER = 0.4;
/** From the hero's feet to the first place over his health bar, and to which side of it a number stands. */
const HEIGHT = 345;
const ASIDE = 75;
const RISE = 70;
const LONGEST = 4;

/**
 * Tells what the hero loses. Blows that fall together are one number; it stays over his head wherever he runs, and the
 * next one stands on the other side.
 */
export class Wounds extends Component {
  static ins: Wounds;
  /** They take turns. */
  labels!: Label[];
  private turn = 0;
  private sum = 0;
  /** Since the first blow of the number that is shown. */
  private seconds = TOGETHER;

  override onLoad(): void {
    Wounds.ins = this;
    for (const { node } of this.labels) node.opacity = 0;
  }

  add(taken: number): void {
    const isNew = this.seconds >= TOGETHER;
    if (isNew) {
      this.seconds = 0;
      this.sum = 0;
      this.turn++;
    }
    this.sum += taken;
    const label = this.labels[this.turn % this.labels.length] as Label;
    label.text = StringUtils.numberDispose(String(this.sum), LONGEST);
    if (isNew) this.pop(label);
  }

  override lateUpdate(dt: number): void {
    this.seconds += dt;
    this.node.setPosition(Data.PlayerNode.x, Data.PlayerNode.y);
  }

  private pop({ node }: Label): void {
    stopTweens(node);
    node.setPosition(this.turn % 2 === 0 ? ASIDE : -ASIDE, HEIGHT);
    node.scale = 0;
    node.opacity = 255;
    tween(node)
      .parallel(
        tween(node).to(0.2, { scale: 1 }, "backOut").delay(0.4).to(0.25, { opacity: 0, scale: 0.6 }),
        tween(node).by(0.6, { y: RISE }, "quadOut"),
      )
      .start();
  }
}
