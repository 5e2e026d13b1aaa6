import { Component } from "#engine";

/** Seconds between two beats. */
const BEAT = 0.9;
const DIM = 90;

/** Red round the screen that beats like a drum for as long as there is danger. */
export class Alarm extends Component {
  private left = 0;

  /** Whether a beat begins, for which there may be a sound. */
  warn(isInDanger: boolean, dt: number): boolean {
    this.node.active = isInDanger;
    this.left = isInDanger ? this.left - dt : 0;
    const isBeat = isInDanger && this.left <= 0;
    if (isBeat) this.left = BEAT;
    this.node.opacity = DIM + ((255 - DIM) * this.left) / BEAT;
    return isBeat;
  }
}
