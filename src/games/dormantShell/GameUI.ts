import type { Node } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";
import { AudioType } from "../../framework/audio/AudioType";
import { BaseUI } from "./BaseUI";
import { GameConfig } from "./GameConfig";
import { GameManager } from "./GameManager";
import { OWN_MODE } from "./LevelConfig_scripts";
import { UIMag } from "./UIMag";
import { UIType } from "./UIType";

/** Stands over a running level with the way out; the game beside the shell has its own. */
export class GameUI extends BaseUI {
  btn_back!: Node;

  protected override onOnLoad(): void {
    this.addBtnEvent(this.btn_back);
  }

  override onEnable(): void {
    const isOwn = GameConfig.ModeId === OWN_MODE;
    this.btn_back.active = !isOwn;
    if (!isOwn) AudioMag.getInstance().playBGM(AudioType.bgm_game);
  }

  override onDisable(): void {
    AudioMag.getInstance().playBGM(AudioType.bgm_start);
  }

  protected override onOnClickBtn(): void {
    if (GameConfig.isGamePause) leaveGame();
    else {
      GameConfig.isGamePause = true;
      UIMag.ins?.ShowUI(UIType.ExitUI);
    }
  }
}

/** Back to the choice of games. */
export function leaveGame(): void {
  GameManager.ins?.onStopGame();
  UIMag.ins?.HideUI(UIType.GameUI, true, () => UIMag.ins?.ShowUI(UIType.StartUI));
}
