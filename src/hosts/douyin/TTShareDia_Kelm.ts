import { advance, RewardState as Reward } from "../features";
import { ReportAnalyticsMag_Kelm } from "../ReportAnalyticsMag_Kelm";
import { ShareDia } from "../ShareDia";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";

const report = (state: string): void => ReportAnalyticsMag_Kelm.ins.onReport_TTReward("分享", state);

/** Rewards whoever shares the game on Douyin. */
export class TTShareDia_Kelm extends ShareDia {
  protected go(): void {
    report("前往分享");
    vexo_tt.shareInvite(() => {
      const manager = TTSDKMag_Kelm.ins;
      if (!manager) return;
      advance(manager, "todayShareState", Reward.NotDone);
      report("分享成功");
      this.showProgress(manager.data.todayShareState);
    });
  }

  protected take(): boolean {
    const manager = TTSDKMag_Kelm.ins;
    if (!manager || !advance(manager, "todayShareState", Reward.Waiting)) return false;
    report("领取奖励");
    return true;
  }

  protected refreshMenu(): void {
    TTSDKMag_Kelm.ins?.refreshTTBtn();
  }
}
