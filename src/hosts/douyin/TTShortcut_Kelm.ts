import type { Node } from "#engine";
import { advance, RewardState as Reward } from "../features";
import { HostRewardDia } from "../HostRewardDia";
import { KSSDKMag_Kelm } from "../kuaishou/KSSDKMag_Kelm";
import { ReportAnalyticsMag_Kelm } from "../ReportAnalyticsMag_Kelm";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";

const report = (state: string): void => ReportAnalyticsMag_Kelm.ins.onReport_TTReward("添加桌面", state);

/** Rewards whoever puts the game on his desktop, on Douyin or Kuaishou. */
export class TTShortcut_Kelm extends HostRewardDia {
  btn_shortcut!: Node;
  notReward!: Node;

  private get sdkMag(): TTSDKMag_Kelm | KSSDKMag_Kelm | null {
    return TTSDKMag_Kelm.ins ?? KSSDKMag_Kelm.ins;
  }

  protected get btn_go(): Node {
    return this.btn_shortcut;
  }

  protected go(): void {
    report("前往添加");
    const manager = this.sdkMag;
    manager?.sdk.addShortcut(() => {
      if (!advance(manager, "shortcutState", Reward.NotDone)) return;
      report("添加成功");
      this.showProgress(manager.data.shortcutState);
    });
  }

  protected take(): boolean {
    const manager = this.sdkMag;
    if (!manager || !advance(manager, "shortcutState", Reward.Waiting)) return false;
    report("领取奖励");
    return true;
  }

  protected refreshMenu(): void {
    this.sdkMag?.refreshTTBtn();
  }

  protected showState(state: Reward): void {
    this.btn_shortcut.active = state === Reward.NotDone;
    this.btn_reward.active = state === Reward.Waiting;
    this.notReward.active = state === Reward.Taken;
  }
}
