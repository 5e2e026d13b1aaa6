import { Component, TOUCH_END } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";
import { GameConfig } from "./GameConfig";
import { GameManager } from "./GameManager";
import { UIMag } from "./UIMag";

/** Starts one of the games. */
export class ModeBtn extends Component {
  /** Its row in `LevelConfig_scripts`. */
  modeId = 0;

  override onLoad(): void {
    this.node.on(TOUCH_END, this.onTap, this);
  }

  private onTap(): void {
    AudioMag.getInstance().click();
    GameConfig.ModeId = this.modeId;
    UIMag.ins?.showGameUI();
    GameManager.ins?.onStartGame();
  }
}
