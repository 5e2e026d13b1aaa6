import { advance, RewardState as Reward } from "../features";
import { ShareDia } from "../ShareDia";
import { vexo_wx } from "./VEXO_SDK_WX";
import { WXSDKMag_Kelm } from "./WXSDKMag_Kelm";

/** Rewards whoever shares the game on WeChat. */
export class WXShareDia_Kelm extends ShareDia {
  protected go(): void {
    vexo_wx.onShare(() => {
      const data = WXSDKMag_Kelm.ins?.data;
      if (data?.todayShareState === Reward.NotDone) data.todayShareState = Reward.Waiting;
      this.showState(data?.todayShareState ?? Reward.Waiting);
      this.refreshMenu();
    });
  }

  protected take(): boolean {
    const manager = WXSDKMag_Kelm.ins;
    return manager !== null && advance(manager, "todayShareState", Reward.Waiting);
  }

  protected refreshMenu(): void {
    WXSDKMag_Kelm.ins?.onRefreshShareBtnRedPoint();
  }
}
