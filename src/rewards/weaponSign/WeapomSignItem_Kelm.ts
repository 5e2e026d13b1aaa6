import { Component, type Label, type Node } from "#engine";
import { ItemAndRewardManager_Kelm } from "../../framework/items/ItemAndRewardManager_Kelm";
import { RewardItem } from "../../framework/items/RewardItem";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { Part, WeaponSignUtils_Kelm as Sign } from "./WeaponSignUtils_Kelm";

const DAYS = ["第一天", "第二天", "第三天", "第四天", "第五天", "第六天", "第七天"];

/** Of the rewards' usual size. */
const SCALE = 0.7;

/** One day of the weapon's sign-in, with what it gives for nothing and what for a video. */
export class WeapomSignItem_Kelm extends Component {
  lbl_day!: Label;
  /** Both with their rewards, by part. */
  buttons!: readonly [btn_click: Node, btn_video: Node];
  layouts!: readonly [normal: Node, video: Node];
  /** They cover what was taken. */
  covers!: readonly [clickbg: Node, videobg: Node];
  /** Lies over a day that is still to come. */
  shade!: Node;
  private day = 0;

  init(day: number): void {
    this.day = day;
    this.lbl_day.text = DAYS[day] ?? "";
    this.layouts.forEach((layout, part) => {
      ItemAndRewardManager_Kelm.getInstance().initItemNode_2(layout, Sign.rewardsOf(day, part), false);
      for (const item of layout.getComponentsInChildren(RewardItem)) item.shrink(SCALE);
    });
    this.UpUIState();
  }

  override onLoad(): void {
    const [free, video] = this.buttons;
    answerTaps(free, () => this.onTap(Part.Normal), this);
    answerTaps(video, () => this.onTap(Part.Video), this, "deliberate");
    for (const cover of this.covers) answerTaps(cover, this.onTapTaken, this);
  }

  override onDisable(): void {
    for (const layout of this.layouts) ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(layout);
  }

  UpUIState(): void {
    this.covers.forEach((cover, part) => {
      cover.active = Sign.isTaken(this.day, part);
    });
    this.shade.active = !Sign.isOpen(this.day);
  }

  private onTapTaken(): void {
    Messages.onShowUIFloatText.executeDelegates("已签到");
  }

  private onTap(part: Part): void {
    // it may have been taken since the finger came down
    if (Sign.isTaken(this.day, part)) {
      this.onTapTaken();
      return;
    }
    Sign.GetTime();
    if (!Sign.isOpen(this.day)) Messages.onShowUIFloatText.executeDelegates("签到时间未到");
    else if (part === Part.Video) watchVideo("武器签到", () => Sign.take(this.day, part));
    else Sign.take(this.day, part);
  }
}
