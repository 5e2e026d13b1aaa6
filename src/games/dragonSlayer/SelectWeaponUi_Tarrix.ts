import { type Label, type Node, stopTweens, tween } from "#engine";
import { watchVideo } from "../../framework/platform/watchVideo";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { GamePopup } from "../shared/GamePopup";
import type { CardView } from "./CardView";
import type { Card } from "./Config_Tarrix";
import { cardUp, deal } from "./deal";
import { LC_Tarrix } from "./LC_Tarrix";

/** Seconds until a card may be taken, and those in which the taken one is seen. */
const DROPPING = 0.9;
const TAKING = 0.4;
const HIGH = 800;
/** Of both buttons. */
const BUTTONS = -361;

/** Two guns, of which the player takes one. */
export class SelectWeaponUi_Tarrix extends GamePopup {
  items!: readonly CardView[];
  Btn_All!: Node;
  Btn_refresh!: Node;
  /** Free upgrades that are left, or the mark of a video. */
  num!: Label;
  vad!: Node;
  private currdata: Card[] = [];

  override onLoad(): void {
    this.items.forEach((item, i) => {
      answerTaps(item.node, () => this.onclick(i), this);
    });
    answerTaps(this.Btn_All, () => this.upgrade(), this);
    answerTaps(this.Btn_refresh, () => watchVideo("屠龙-刷新", () => this.refreshBuff(true, true)), this);
  }

  protected resume(): void {
    const { game } = LC_Tarrix.ins;
    if (game) game.isgamePause = false;
  }

  override async onshow(): Promise<void> {
    this.isCanClick = false;
    this.actNode.scale = 1;
    this.refreshBuff(false, true);
    this.refreshBtn();
    this.items.forEach(({ node }, i) => {
      stopTweens(node);
      Object.assign(node, { y: HIGH, opacity: 0, scale: 1 });
      tween(node)
        .delay(0.2 * i)
        .call(() => {
          node.opacity = 255;
          LC_Tarrix.ins.playSound("lvQuorl_drop");
        })
        .to(0.5, { y: 0 }, "expoOut")
        .start();
    });
    for (const button of [this.Btn_All, this.Btn_refresh]) {
      button.y = -HIGH;
      tween(button).to(0.2, { y: BUTTONS }, "expoOut").start();
    }
    await tween(this.actNode).delay(DROPPING).promise();
    this.onShowOver();
  }

  private refreshBuff(isFlipping: boolean, isNew: boolean): void {
    if (isNew) this.currdata = deal();
    LC_Tarrix.ins.playSound("lvQuorl_fp");
    this.items.forEach((item, i) => {
      const card = this.currdata[i];
      if (card) item.show(card, isFlipping);
    });
  }

  private refreshBtn(): void {
    const free = LC_Tarrix.ins.game?.freeUpgradeCount ?? 0;
    this.num.text = free > 0 ? `(${free})` : "";
    this.vad.active = free <= 0;
  }

  /** Free at first, then for a video. */
  private upgrade(): void {
    const { game } = LC_Tarrix.ins;
    if (!game) return;
    if (game.freeUpgradeCount > 0) {
      game.freeUpgradeCount--;
      this.rise();
    } else watchVideo("屠龙-全都要", () => this.rise());
  }

  private rise(): void {
    this.currdata = cardUp(this.currdata);
    this.refreshBuff(true, false);
    this.refreshBtn();
  }

  private onclick(index: number): void {
    const card = this.currdata[index];
    if (!this.isCanClick || !card) return;
    this.isCanClick = false;
    LC_Tarrix.ins.game?.addWeapon(card.type, card.rank);
    LC_Tarrix.ins.playSound("lvQuorl_xz");
    this.items.forEach(({ node }, i) => {
      if (i === index) tween(node).to(0.2, { y: 50, scale: 1.1 }).to(0.2, { y: 0, scale: 1 }).start();
      else tween(node).to(TAKING, { opacity: 0 }).start();
    });
    this.scheduleOnce(() => this.onHide(), TAKING);
  }
}
