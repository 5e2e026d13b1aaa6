import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import { itemsOf } from "../../framework/items/itemsOf";
import type { RewardItem } from "../../framework/items/RewardItem";
import { answerTaps } from "../../framework/widgets/answerTaps";
import type { TrialLayer } from "../layers";

/** What a layer brings whoever wins it for the first time. */
export class RewardRow extends Component {
  info!: Label;
  items!: readonly RewardItem[];
  /** Seen while its reward waits. */
  light!: Node;
  go!: Node;
  get!: Node;
  got!: Node;
  private layer: TrialLayer | null = null;

  onTap(go: () => void, claim: (layer: TrialLayer) => boolean): void {
    for (const button of [this.go, this.get]) button.offTarget(this);
    answerTaps(this.go, go, this, "deliberate");
    answerTaps(this.get, () => this.layer && claim(this.layer) && this.stamp(), this);
  }

  show(layer: TrialLayer, isPassed: boolean, isClaimed: boolean): void {
    this.layer = layer;
    this.info.text = `通关第${layer.layer}层`;
    const rewards = itemsOf(layer.passReward);
    this.items.forEach((item, i) => {
      const reward = rewards[i];
      item.node.active = reward !== undefined;
      if (reward) item.show(reward.itemId, reward.count, true);
    });
    this.go.active = !isPassed && !isClaimed;
    this.get.active = isPassed && !isClaimed;
    this.light.active = this.get.active;
    stopTweens(this.got);
    Object.assign(this.got, { active: isClaimed, scale: 1, opacity: 255 });
  }

  private stamp(): void {
    this.get.active = false;
    this.light.active = false;
    Object.assign(this.got, { active: true, scale: 2, opacity: 128 });
    tween(this.got).to(0.5, { scale: 1, opacity: 255 }, "expoIn").start();
  }
}
