import type { Label, Node } from "#engine";
import { TTSDKMag_Kelm } from "./douyin/TTSDKMag_Kelm";
import { vexo_tt } from "./douyin/VEXO_SDK_TT";
import { RewardState as Reward } from "./features";
import { HostRewardDia } from "./HostRewardDia";
import { KSSDKMag_Kelm } from "./kuaishou/KSSDKMag_Kelm";
import { vexo_ks } from "./kuaishou/VEXO_SDK_KS";

/** Title, button and deed of each host. */
const WORDS = {
  douyin: ["收藏游戏", "去 收 藏", "收藏游戏"],
  kuaishou: ["设为常用", "去 设 置", "设为常用"],
} as const;

/** Rewards whoever puts the game among his favourites on Douyin, or among what he often uses on Kuaishou. */
export class TTFavoriteDia_Kelm extends HostRewardDia {
  btn_favorite!: Node;
  lbl_favorite!: Label;
  /** Shows where he finds the game again. */
  btn_revisitGuide!: Node;
  lbl_desc!: Label;
  lbl_title!: Label;
  protected readonly feature = "收藏";
  protected readonly field = "favoriteState";

  protected get manager(): TTSDKMag_Kelm | KSSDKMag_Kelm | null {
    return TTSDKMag_Kelm.ins ?? KSSDKMag_Kelm.ins;
  }

  protected get btn_go(): Node {
    return this.btn_favorite;
  }

  protected override onInitEvent(): void {
    super.onInitEvent();
    this.wire(this.btn_revisitGuide, () => vexo_tt.showRevisitGuide());
  }

  /** Each host has a way of its own to ask him. */
  protected go(): void {
    this.report("点击前往收藏");
    const { ins: douyin } = TTSDKMag_Kelm;
    const { ins: kuaishou } = KSSDKMag_Kelm;
    if (douyin) {
      const onFavorite = (): void => {
        this.onDone(douyin);
        this.report("收藏成功");
      };
      vexo_tt.showFavoriteGuide(onFavorite, () => this.report("收藏失败"));
    }
    if (kuaishou) {
      vexo_ks.addCommonUse(() => {
        this.onDone(kuaishou);
        this.report("设为常用成功", "设为常用");
      });
    }
  }

  protected override showState(state: Reward): void {
    super.showState(state);
    const [title, action, deed] = WORDS[TTSDKMag_Kelm.ins ? "douyin" : "kuaishou"];
    this.lbl_title.text = title;
    this.lbl_favorite.text = action;
    this.lbl_desc.text = state === Reward.Taken ? "已领取奖励" : `首次${deed}后，可领取丰厚奖励！`;
    this.btn_revisitGuide.active = state === Reward.Taken;
  }
}
