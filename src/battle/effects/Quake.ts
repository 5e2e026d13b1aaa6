import { Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** Seconds, arena units at the beginning, and swings a second. */
const DURATION = 0.35;
const REACH = 26;
const SWINGS = 14;

/** Lets the whole picture tremble when something heavy meets the ground. The camera finds back to the hero by itself. */
export class Quake extends Component {
  private left = 0;

  /** Called by a clip. */
  onThud(): void {
    this.left = DURATION;
  }

  override lateUpdate(dt: number): void {
    if (this.left <= 0 || Data.isGamePause) return;
    this.left -= dt;
    const share = Math.max(0, this.left / DURATION);
    Data.gameCameraNode.y += REACH * share * share * Math.sin(this.left * SWINGS * Math.PI * 2);
  }
}
