import { RewardState as Reward } from "../features";
import { ShareDia } from "../ShareDia";
import { vexo_wx } from "./VEXO_SDK_WX";
import { WXSDKMag_Kelm } from "./WXSDKMag_Kelm";

/** Rewards whoever shares the game on WeChat. */
export class WXShareDia_Kelm extends ShareDia {
  protected get manager(): WXSDKMag_Kelm | null {
    return WXSDKMag_Kelm.ins;
  }

  /** Stored only with the reward: until he takes it, he may have to share once more. */
  protected go(): void {
    vexo_wx.onShare(() => {
      // a new day may have begun
      this.manager?.onSaveData();
      const data = this.manager?.data;
      if (data?.todayShareState === Reward.NotDone) data.todayShareState = Reward.Waiting;
      this.showState(data?.todayShareState ?? Reward.Waiting);
    });
  }

  /** Only Douyin's dialogs are reported. */
  protected override report(): void {}
}
