import { CLICK, type Node } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { PageDia } from "../../framework/dialogs/PageDia";
import { watchVideo } from "../../framework/platform/watchVideo";
import { currentDay, isSigned, isTodayOpen, signDay } from "./almanac";
import type { DayState, SignInDay } from "./SignInDay";

/** The almanac: one reward for each day on which the player comes by, and a way to make up for those he missed. */
export class SignInDia_Kelm extends PageDia {
  btn_close!: Node;
  btn_sign!: Node;
  btn_video!: Node;
  /** Stands in the buttons' place when today's reward is taken. */
  words!: Node;
  days!: readonly SignInDay[];
  /** The day on which it was opened, also when midnight passes. */
  private _curDay = 0;

  onInit(): void {
    this._curDay = currentDay();
    this.days.forEach((day, i) => {
      const reward = Config.SignRewardConfig[i];
      if (reward) day.fill(reward);
    });
    this.refreshUI();
  }

  /** Only its button closes it. */
  override onTouchEmptyClose(): void {}

  protected onInitEvent(): void {
    this.btn_close.on(CLICK, this.onClose, this);
    this.btn_sign.on(CLICK, this.onSign, this);
    this.btn_video.on(CLICK, this.onSignTwice, this);
    this.days.forEach(({ re_sign }, day) => {
      re_sign.on(CLICK, () => this.onMakeUp(day), this);
    });
  }

  protected onRemoveEvent(): void {
    for (const button of [this.btn_close, this.btn_sign, this.btn_video]) button.offTarget(this);
    for (const { re_sign } of this.days) re_sign.offTarget(this);
  }

  private readonly refreshUI = (): void => {
    this.showButtons();
    this.days.forEach((day, i) => {
      day.show(this.stateOf(i));
    });
  };

  private showButtons(): void {
    const isOpen = isTodayOpen() && !isSigned(this._curDay);
    this.btn_sign.active = isOpen;
    this.btn_video.active = isOpen;
    this.words.active = !isOpen;
  }

  private stateOf(day: number): DayState {
    if (isSigned(day)) return "signed";
    if (day === this._curDay) return "today";
    return day < this._curDay ? "missed" : "coming";
  }

  private onSign(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    this.getReward(this._curDay);
  }

  private onSignTwice(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    watchVideo("15-签到", () => this.getReward(this._curDay, true));
  }

  private onMakeUp(day: number): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    watchVideo("16-补签", () => this.getReward(day));
  }

  /** The reward is the player's at once; the flower opens when he has seen it. */
  private getReward(day: number, isDoubled = false): void {
    signDay(day, isDoubled ? 2 : 1, () => {
      if (this.isValid) this.refreshUI();
    });
    this.showButtons();
  }
}
