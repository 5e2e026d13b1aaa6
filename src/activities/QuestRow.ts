import { Button, Component, type Label, type Node } from "#engine";
import type { ActivityRecord } from "../data/PlayerData_Kelm";
import type { ActivityQuestData } from "../data/sheetRows";
import type { RewardItem } from "../framework/items/RewardItem";
import { answerTaps } from "../framework/widgets/answerTaps";
import { isReached, progressOf } from "./quests";

/** A quest of an activity, and what it brings. */
export class QuestRow extends Component {
  rewardName!: Label;
  rewardProgress!: Label;
  things!: readonly RewardItem[];
  btn_get!: Node;
  lbl_get!: Label;

  private claim: () => void = () => {};

  override onLoad(): void {
    answerTaps(this.btn_get, () => this.claim(), this);
  }

  show(record: ActivityRecord, quest: ActivityQuestData, claim: () => void): void {
    const { questPageIndex, questEnum, qusetDesc, value, rewards } = quest;
    this.rewardName.text = qusetDesc.replaceAll("$", String(value));
    this.rewardProgress.text = `${progressOf(record, questPageIndex, questEnum)}/${value}`;
    this.things.forEach((thing, i) => {
      const [id, count = 1] = rewards[i] ?? [];
      thing.node.active = id !== undefined;
      if (id !== undefined) thing.show(id, count, true);
    });
    const isDone = isReached(record, quest);
    this.lbl_get.text = isDone ? "领取" : "未完成";
    const button = this.btn_get.getComponent(Button);
    if (button) button.interactable = isDone;
    this.claim = claim;
  }
}
