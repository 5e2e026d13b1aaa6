import { Component, type Sprite } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** The share of health at which the hero is in danger, and above which he is safe again. */
const LOW = 0.4;
const SAFE = 0.46;
/** Beats a second, and how much the bar grows with each. */
const PULSE = 2.2;
const SWELL = 0.22;
/** What is still felt between two beats. */
const QUIET = 0.3;

/** Turns the hero's health bar red, and lets it beat, as long as little is left. */
export class HealthAlarm extends Component {
  /** How loud his heart beats, from 0 to 1: the louder, the less is left. */
  static beat = 0;

  bed!: Sprite;
  lost!: Sprite;
  fill!: Sprite;
  private isOn = false;
  private seconds = 0;

  override update(dt: number): void {
    const { fillRange: share } = this.fill;
    const isOn = share > 0 && share < (this.isOn ? SAFE : LOW) && !Data.isGameWin;
    if (isOn !== this.isOn) this.turn(isOn);
    if (!isOn) return;
    this.seconds += dt;
    const beat = Math.abs(Math.sin(Math.PI * PULSE * this.seconds));
    this.node.scale = 1 + SWELL * beat;
    HealthAlarm.beat = Math.sqrt(1 - share / SAFE) * (QUIET + (1 - QUIET) * beat);
  }

  override onDisable(): void {
    HealthAlarm.beat = 0;
  }

  private turn(isOn: boolean): void {
    this.isOn = isOn;
    this.seconds = 0;
    this.node.scale = 1;
    HealthAlarm.beat = 0;
    const look = isOn ? "low" : "hero";
    this.bed.frame = `load/prefab/${look}_bed`;
    this.lost.frame = `load/prefab/${look}_lost`;
    this.fill.frame = `load/prefab/${look}_fill`;
  }
}
