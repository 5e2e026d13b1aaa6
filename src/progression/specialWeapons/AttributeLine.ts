import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import { SpecialWeaponUtil_Kelm as Util } from "./SpecialWeaponUtil_Kelm";

interface Attribute {
  name: string;
  value: number;
  qualityThreshold: readonly number[];
}

/** Seconds for which the player sees what a new level has brought. */
const SHOWN = 2.4;
/** Bright values need a dark line round them on the paper. */
const BRIGHT = 0xffcb39;

/** An attribute of a weapon; it shines when a new level has raised it. */
export class AttributeLine extends Component {
  lbl_name!: Label;
  lbl_value!: Label;
  /** What was added rises out of the value. */
  lbl_gain!: Label;
  /** A light and an arrow. */
  mark!: Node;

  show({ name, value, qualityThreshold }: Attribute, gain: number, isFresh: boolean): void {
    const color = Util.getLblColorByValue(value, qualityThreshold);
    this.lbl_name.text = Util.attrToString(name);
    this.lbl_value.text = Util.attrValueToString(name, value);
    this.lbl_value.node.color = this.lbl_name.node.color = color;
    this.lbl_value.outline = this.lbl_name.outline = color === BRIGHT ? 4 : 0;
    if (!isFresh) return;
    const { node: rising } = this.lbl_gain;
    stopTweens(this.mark);
    stopTweens(rising);
    this.mark.opacity = rising.opacity = 0;
    if (gain <= 0) return;
    this.lbl_gain.text = `+${Util.attrValueToString(name, gain)}`;
    Object.assign(rising, { y: 20, opacity: 255 });
    tween(rising).to(0.9, { y: 58 }, "quadOut").to(0.3, { opacity: 0 }).start();
    this.mark.opacity = 255;
    this.mark.scale = 0.6;
    tween(this.mark).to(0.25, { scale: 1 }, "backOut").delay(SHOWN).to(0.4, { opacity: 0 }).start();
  }
}
