import type { Label, Node } from "#engine";
import { RewardState as Reward } from "./features";
import { HostRewardDia } from "./HostRewardDia";

/** The day's reward for sharing the game. Whoever has it may share again. */
export abstract class ShareDia extends HostRewardDia {
  btn_share!: Node;
  lbl_share!: Label;
  notReward!: Node;

  protected get btn_go(): Node {
    return this.btn_share;
  }

  protected showState(state: Reward): void {
    const isTaken = state === Reward.Taken;
    this.btn_share.active = state !== Reward.Waiting;
    this.btn_reward.active = state === Reward.Waiting;
    this.notReward.active = isTaken;
    this.rewardsLayout.active = !isTaken;
    this.lbl_share.text = isTaken ? "继续分享" : "去 分 享";
  }
}
