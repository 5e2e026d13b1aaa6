import { Component, type Label, type Node, type Sprite } from "#engine";
import type { ActivitySignRewardData } from "../data/sheetRows";
import type { GiftSlots } from "./GiftSlots";
import { Gift } from "./signIn";

/** A day of an activity with its two gifts. */
export class SignInItem extends Component {
  ground!: Sprite;
  light!: Node;
  plate!: Sprite;
  day!: Label;
  film!: Node;
  signGet!: GiftSlots;
  videoGet!: GiftSlots;

  show(
    row: ActivitySignRewardData,
    day: number,
    today: number,
    taken: readonly boolean[],
    take: (gift: Gift) => void,
  ): void {
    const isToday = day === today;
    this.light.active = isToday;
    this.ground.frame = isToday ? "ui/btn_gold" : "ui/btn_paper";
    this.plate.frame = isToday ? "ui/btn_red" : day < today ? "ui/btn_off" : "ui/btn_blue";
    this.day.text = isToday ? "今天" : `第${day + 1}天`;
    this.film.opacity = taken[Gift.Video] ? 110 : 255;
    this.signGet.show(row.normalRewardID, row.normalRewardCount, taken[Gift.Free] === true, () => take(Gift.Free));
    this.videoGet.show(row.videoRewardID, row.videoRewardCount, taken[Gift.Video] === true, () => take(Gift.Video));
  }
}
