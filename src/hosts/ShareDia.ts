import type { Label, Node } from "#engine";
import { RewardState as Reward } from "./features";
import { HostRewardDia } from "./HostRewardDia";

/** The day's reward for sharing the game. Whoever has it may share again. */
export abstract class ShareDia extends HostRewardDia {
  btn_share!: Node;
  lbl_share!: Label;
  protected readonly feature = "分享";
  protected readonly field = "todayShareState";

  protected get btn_go(): Node {
    return this.btn_share;
  }

  protected override showState(state: Reward): void {
    super.showState(state);
    const isTaken = state === Reward.Taken;
    if (isTaken) this.btn_share.active = true;
    this.rewardsLayout.active = !isTaken;
    this.lbl_share.text = isTaken ? "继续分享" : "去 分 享";
  }
}
