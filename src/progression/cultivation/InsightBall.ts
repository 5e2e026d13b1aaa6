import { Component, type Label, type Node, stopTweens, tween } from "#engine";

const SMALL = { scale: 0.78, opacity: 225 };
const LARGE = { scale: 1.16, opacity: 255 };

/** One of the five fires. The one that the next blow brings is large, and says what it is worth. */
export class InsightBall extends Component {
  fire!: Node;
  sprite_light!: Node;
  lbl_desc!: Node;
  lbl_result!: Label;

  show(isNext: boolean, exp: number): void {
    const { fire, lbl_result } = this;
    for (const part of [this.sprite_light, this.lbl_desc, lbl_result.node]) part.active = isNext;
    if (isNext) lbl_result.text = `锻造值+${exp}`;
    stopTweens(fire);
    tween(fire)
      .to(0.25, isNext ? LARGE : SMALL, isNext ? "backOut" : "quadOut")
      .start();
  }
}
