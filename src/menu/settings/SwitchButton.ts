import { Component, type Node, type Sprite, stopTweens, tween } from "#engine";

/** A switch whose knob slides from side to side. */
export class SwitchButton extends Component {
  plate!: Sprite;
  /** Pictures of the plate, off and on. */
  plates!: readonly [off: string, on: string];
  /** The words on it, off and on. */
  words!: readonly [off: Node, on: Node];
  knob!: Node;
  /** How far the knob stands from the middle. */
  way = 30;

  show(isOn: boolean): void {
    this.plate.frame = this.plates[Number(isOn) as 0 | 1];
    this.words[0].active = !isOn;
    this.words[1].active = isOn;
    stopTweens(this.knob);
    tween(this.knob)
      .to(0.15, { x: isOn ? this.way : -this.way }, "quadOut")
      .start();
  }
}
