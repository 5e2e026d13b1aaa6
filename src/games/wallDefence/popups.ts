import { Component, type Label, type Node, tween } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { isShortRun } from "./campaign";
import type { LC_TF2_Kelm_Moreplay } from "./LC_TF2_Kelm_Moreplay";

/** Stops the run as long as it is open. */
export class PauseUI_TF2_Kelm_MorePlay extends Component {
  btn_exit!: Node;
  btn_continue!: Node;

  override onLoad(): void {
    answerTaps(this.btn_exit, () => Messages.onShowResultView.executeDelegates(), this);
    answerTaps(this.btn_continue, () => this.close(), this);
  }

  override onEnable(): void {
    Data.gamePauseState++;
  }

  override onDisable(): void {
    Data.gamePauseState--;
  }

  private close(): void {
    this.node.active = false;
  }
}

/** Where the title comes to rest, and from where it falls. */
const TITLE = { y: 475, from: 975, seconds: 0.5 };

/** How far the hero came. The run is over for good. */
export class ResultUI_TF2_Kelm_MorePlay extends Component {
  root!: LC_TF2_Kelm_Moreplay;
  /** The title. */
  zi!: Node;
  lbl_wave!: Label;
  btn_Restart!: Node;
  btn_BackHome!: Node;

  override onEnable(): void {
    this.root.clearGameObj();
    Data.gamePauseState += 99;
    AudioMag.getInstance().stopBgm();
    AudioMag.getInstance().playSound(Config.SEF_ResultView);
    this.lbl_wave.text = `第${Data.wave}波`;
    this.btn_Restart.active = !isShortRun();
    this.zi.y = TITLE.from;
    tween(this.zi)
      .to(TITLE.seconds, { y: TITLE.y }, "bounceOut")
      .call(() => this.offer())
      .start();
  }

  /** One way is taken, once. */
  private offer(): void {
    const leave = (way: () => void): void => {
      this.btn_Restart.offTarget(this);
      this.btn_BackHome.offTarget(this);
      way();
    };
    answerTaps(this.btn_Restart, () => leave(() => Messages.onRestartGame.executeDelegates()), this, "deliberate");
    answerTaps(this.btn_BackHome, () => leave(() => Messages.onBackMainScene.executeDelegates()), this);
  }
}
