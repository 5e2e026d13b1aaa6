import type { Label, Node } from "#engine";
import { advance, RewardState as Reward } from "../features";
import { HostRewardDia } from "../HostRewardDia";
import { KSSDKMag_Kelm } from "../kuaishou/KSSDKMag_Kelm";
import { vexo_ks } from "../kuaishou/VEXO_SDK_KS";
import { ReportAnalyticsMag_Kelm } from "../ReportAnalyticsMag_Kelm";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";

const report = (desc: string, state: string): void => ReportAnalyticsMag_Kelm.ins.onReport_TTReward(desc, state);

/** Rewards whoever puts the game among his favourites on Douyin, or among what he often uses on Kuaishou. */
export class TTFavoriteDia_Kelm extends HostRewardDia {
  btn_favorite!: Node;
  lbl_favorite!: Label;
  /** Shows where he finds the game again. */
  btn_revisitGuide!: Node;
  lbl_desc!: Label;
  lbl_title!: Label;

  private get sdkMag(): TTSDKMag_Kelm | KSSDKMag_Kelm | null {
    return TTSDKMag_Kelm.ins ?? KSSDKMag_Kelm.ins;
  }

  protected get btn_go(): Node {
    return this.btn_favorite;
  }

  protected override onInitEvent(): void {
    super.onInitEvent();
    this.wire(this.btn_revisitGuide, () => vexo_tt.showRevisitGuide());
  }

  /** Where both hosts are, each is asked and rewards for itself. */
  protected go(): void {
    report("收藏", "点击前往收藏");
    const { ins: douyin } = TTSDKMag_Kelm;
    const { ins: kuaishou } = KSSDKMag_Kelm;
    if (douyin) {
      vexo_tt.showFavoriteGuide(
        () => this.onFavorite(douyin, "收藏", "收藏成功"),
        () => report("收藏", "收藏失败"),
      );
    }
    if (kuaishou) vexo_ks.addCommonUse(() => this.onFavorite(kuaishou, "设为常用", "设为常用成功"));
  }

  private onFavorite(manager: TTSDKMag_Kelm | KSSDKMag_Kelm, desc: string, state: string): void {
    advance(manager, "favoriteState", Reward.NotDone);
    report(desc, state);
    if (manager === this.sdkMag) this.showProgress(manager.data.favoriteState);
  }

  protected take(): boolean {
    const manager = this.sdkMag;
    if (!manager || !advance(manager, "favoriteState", Reward.Waiting)) return false;
    report("收藏", "领取奖励");
    return true;
  }

  protected refreshMenu(): void {
    this.sdkMag?.refreshTTBtn();
  }

  protected showState(state: Reward): void {
    const [title, action, deed] = TTSDKMag_Kelm.ins
      ? ["收藏游戏", "去 收 藏", "收藏游戏"]
      : ["设为常用", "去 设 置", "设为常用"];
    this.lbl_title.text = title;
    this.lbl_favorite.text = action;
    this.lbl_desc.text = state === Reward.Taken ? "已领取奖励" : `首次${deed}后，可领取丰厚奖励！`;
    this.btn_favorite.active = state === Reward.NotDone;
    this.btn_reward.active = state === Reward.Waiting;
    this.btn_revisitGuide.active = state === Reward.Taken;
  }
}
