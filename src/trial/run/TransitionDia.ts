import { type Label, type Node, stopTweens, tween } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { ItemAndRewardManager_Kelm } from "../../framework/items/ItemAndRewardManager_Kelm";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { TrialDia_Kelm } from "../TrialDia_Kelm";
import { TrialPage } from "../TrialPage";
import { TrialRun } from "./TrialRun";

/** Seconds after which the next layer begins by itself. */
const COUNT_DOWN = 10;

/** A layer is won: shows what the run has brought so far, and leads on to the next one, or home. */
export class TransitionDia extends TrialPage {
  /** Lays the winnings out in a row. */
  items!: Node;
  lbl_max!: Label;
  lbl_pass!: Label;
  newRecord!: Node;
  exit!: Node;
  next!: Node;
  time_out!: Label;
  private left = COUNT_DOWN;

  async enter(): Promise<void> {
    Data.gamePauseState += 1;
    this.left = COUNT_DOWN;
    this.show();
    AudioMag.getInstance().playSound(Config.SEF_BOX_OpenUI);
    await TrialDia_Kelm.ins.showDia("transition");
    if (!this.node.isActive) return;
    answerTaps(this.exit, this.onExit, this, "deliberate");
    answerTaps(this.next, this.onNext, this, "deliberate");
    this.schedule(this.countDown, 1, COUNT_DOWN);
    this.countDown();
  }

  override onDisable(): void {
    this.stopCountDown();
    ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(this.items);
  }

  private show(): void {
    const { maxTrialLayer, passTrialLayer } = LocalDataManager_Kelm.getInstance().playerData;
    const { winnings, _isBreakRecord } = TrialRun.ins;
    ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(this.items);
    ItemAndRewardManager_Kelm.getInstance().initItemNode_2(this.items, winnings.list);
    this.lbl_max.text = `${maxTrialLayer}层`;
    this.lbl_pass.text = `${passTrialLayer}层`;
    this.newRecord.active = _isBreakRecord;
    this.time_out.text = "";
  }

  private readonly countDown = (): void => {
    if (this.left === 0) {
      this.onNext();
      return;
    }
    this.left--;
    const { node } = this.time_out;
    this.time_out.text = String(this.left);
    for (const moving of [node, this.next]) stopTweens(moving);
    node.scale = 1;
    node.opacity = 255;
    tween(node).to(1, { scale: 1.5, opacity: 0 }, "quadIn").start();
    tween(this.next).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).start();
  };

  private onNext(): void {
    this.stopCountDown();
    void TrialDia_Kelm.ins.hideDia();
    Data.gamePauseState -= 1;
    void TrialRun.ins.climbOn();
  }

  private onExit(): void {
    this.stopCountDown();
    TrialRun.ins.exitTrial();
  }

  private stopCountDown(): void {
    this.unscheduleAll();
    for (const button of [this.exit, this.next]) button.offTarget(this);
    stopTweens(this.next);
    this.next.scale = 1;
  }
}
