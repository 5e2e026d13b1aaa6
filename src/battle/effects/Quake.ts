import { Component } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";

/** Seconds, arena units at the beginning, and swings a second. */
const DURATION = 0.35;
const REACH = 26;
const SWINGS = 14;
/** Milliseconds in which one blow after the other is heard as one. */
const ECHO = 80;

/** Lets the whole picture tremble when something heavy meets the ground. The camera finds back to the hero by itself. */
export class Quake extends Component {
  private left = 0;

  /** Called by a clip. */
  onThud(): void {
    this.left = DURATION;
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_Boss_Thud, ECHO);
  }

  override lateUpdate(dt: number): void {
    if (this.left <= 0 || Data.isGamePause) return;
    this.left -= dt;
    const share = Math.max(0, this.left / DURATION);
    Data.gameCameraNode.y += REACH * share * share * Math.sin(this.left * SWINGS * Math.PI * 2);
  }
}
