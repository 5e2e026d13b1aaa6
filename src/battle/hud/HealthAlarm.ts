import { Component, type Sprite } from "#engine";

/** The share of health at which the hero is in danger, and above which he is safe again. */
const LOW = 0.4;
const SAFE = 0.46;
/** Beats a second, and how much the bar grows with each. */
const PULSE = 2.2;
const SWELL = 0.22;

/** Turns the hero's health bar red, and lets it beat, as long as little is left. */
export class HealthAlarm extends Component {
  bed!: Sprite;
  lost!: Sprite;
  fill!: Sprite;
  private isOn = false;
  private seconds = 0;

  override update(dt: number): void {
    const { fillRange: share } = this.fill;
    const isOn = share > 0 && share < (this.isOn ? SAFE : LOW);
    if (isOn !== this.isOn) this.turn(isOn);
    if (!isOn) return;
    this.seconds += dt;
    this.node.scale = 1 + SWELL * Math.abs(Math.sin(Math.PI * PULSE * this.seconds));
  }

  private turn(isOn: boolean): void {
    this.isOn = isOn;
    this.seconds = 0;
    this.node.scale = 1;
    const look = isOn ? "low" : "hero";
    this.bed.frame = `load/prefab/${look}_bed`;
    this.lost.frame = `load/prefab/${look}_lost`;
    this.fill.frame = `load/prefab/${look}_fill`;
  }
}
