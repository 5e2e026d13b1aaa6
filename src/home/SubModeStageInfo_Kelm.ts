import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import type { Reward } from "../data/sheetRows";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { itemsOf } from "../framework/items/itemsOf";

/** How hard a side mode may be, what it brings, and the ways in. The dialog it lies in wires its buttons. */
export class SubModeStageInfo_Kelm extends Component {
  leftArrow!: Node;
  rightArrow!: Node;
  /** Takes the reward without a fight. */
  btn_sweep!: Node;
  btn_start!: Node;
  difficultyNumber!: Label;
  rewardLayout!: Node;
  /** Both are set before the difficulty, which stays between them. */
  minDifficulty = 0;
  maxDifficulty = 0;
  private difficulty = 0;

  /** All that the player has reached, as far as they exist; without a connection that may never be known. */
  offer(chosen: number, reached: number, count: number): void {
    this.minDifficulty = 1;
    this.maxDifficulty = Math.min(reached, count || chosen);
    this.currentDifficulty = chosen;
  }

  get currentDifficulty(): number {
    return this.difficulty;
  }

  set currentDifficulty(wanted: number) {
    const { minDifficulty: min, maxDifficulty: max, difficultyNumber } = this;
    this.difficulty = Math.max(min, Math.min(wanted, max));
    this.leftArrow.active = this.difficulty > min;
    this.rightArrow.active = this.difficulty < max;
    this.btn_sweep.active = this.difficulty > min;
    difficultyNumber.text = String(this.difficulty);
    stopTweens(difficultyNumber.node);
    difficultyNumber.node.scale = 1.3;
    tween(difficultyNumber.node).to(0.25, { scale: 1 }, "backOut").start();
  }

  set rewards(pairs: readonly Reward[]) {
    const manager = ItemAndRewardManager_Kelm.getInstance();
    manager.recoveryItemNode(this.rewardLayout);
    manager.initItemNode_2(this.rewardLayout, itemsOf(pairs));
  }

  override onDisable(): void {
    ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(this.rewardLayout);
  }
}
