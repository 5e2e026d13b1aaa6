import type { Node } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { advance, RewardState as Reward } from "../features";
import { HostRewardDia } from "../HostRewardDia";
import { ReportAnalyticsMag_Kelm } from "../ReportAnalyticsMag_Kelm";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";

const report = (state: string): void => ReportAnalyticsMag_Kelm.ins.onReport_TTReward("侧边栏", state);

/** Rewards whoever comes into the game through Douyin's side bar. */
export class TTSidebarDia_Kelm extends HostRewardDia {
  btn_navigate!: Node;
  notReward!: Node;

  protected get btn_go(): Node {
    return this.btn_navigate;
  }

  override onEnable(): void {
    super.onEnable();
    Messages.onRefreshSidebarDiaUI.addDelegate(this.showState, this);
  }

  override onDisable(): void {
    Messages.onRefreshSidebarDiaUI.removeDelegate(this.showState, this);
    super.onDisable();
  }

  /** The manager hears when he comes back that way. */
  protected go(): void {
    report("点击前往");
    void vexo_tt.navigateToScene();
  }

  protected take(): boolean {
    const manager = TTSDKMag_Kelm.ins;
    if (!manager || !advance(manager, "sidebarState", Reward.Waiting)) return false;
    report("领取奖励");
    return true;
  }

  protected refreshMenu(): void {
    TTSDKMag_Kelm.ins?.refreshTTBtn();
  }

  protected showState(state: Reward): void {
    this.btn_navigate.active = state === Reward.NotDone;
    this.btn_reward.active = state === Reward.Waiting;
    this.notReward.active = state === Reward.Taken;
  }
}
