import type { Node } from "#engine";
import type { ItemCount } from "../data/sheetRows";
import { BaseUIDialog_Kelm } from "../framework/dialogs/BaseUIDialog_Kelm";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";
import { RewardState as Reward } from "./features";

/** A reward for something that the player does in his host: first he does it, then he takes it. */
export abstract class HostRewardDia extends BaseUIDialog_Kelm {
  btn_close!: Node;
  btn_reward!: Node;
  rewardsLayout!: Node;
  private rewards: readonly ItemCount[] = [];

  /** Leads to what is rewarded. */
  protected abstract get btn_go(): Node;
  protected abstract go(): void;
  /** Notes that the reward is the player's; false if it was before. */
  protected abstract take(): boolean;
  /** Brings the buttons of the menu up to date. */
  protected abstract refreshMenu(): void;
  protected abstract showState(state: Reward): void;

  onInit(_host: Node, state: Reward, rewards: readonly ItemCount[]): void {
    this.rewards = rewards;
    ItemAndRewardManager_Kelm.getInstance().initItemNode_2(this.rewardsLayout, rewards);
    this.showState(state);
  }

  protected onInitEvent(): void {
    this.wire(this.btn_go, this.go);
    this.wire(this.btn_reward, this.claim);
    this.wire(this.btn_close, this.close);
  }

  protected onRemoveEvent(): void {}

  protected override close(): void {
    if (this.isHiding) return;
    this.refreshMenu();
    super.close();
  }

  override onDisable(): void {
    ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(this.rewardsLayout);
    super.onDisable();
  }

  /** The host may answer when the dialog is closed. One in which nothing is left to do closes itself. */
  protected showProgress(state: Reward): void {
    if (!this.isValid || this.isHiding) return;
    this.showState(state);
    if (state === Reward.Taken) this.close();
  }

  private claim(): void {
    if (!this.take()) return;
    this.close();
    ItemAndRewardManager_Kelm.getInstance().onGetReward_2(this.rewards);
    LocalDataManager_Kelm.getInstance().onSaveData();
  }
}
