import { Component } from "#engine";
import { ItemAndRewardManager_Kelm } from "../../framework/items/ItemAndRewardManager_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { claimForVideo, claimFree, GOODS, standingOf } from "./currencyShop";
import type { ShopRow } from "./ShopRow";

const REFUSALS = { "none left": "今日免费次数已用完", "too early": "商店补货中，一会儿再来吧" };

/** The part of the market where fragments and leaves are handed out, more with every level. */
export class CurrencyShopDia_Kelm extends Component {
  skillFragment!: ShopRow;
  diamondNode!: ShopRow;

  override onLoad(): void {
    this.rows.forEach((row, goods) => {
      answerTaps(row.btn_free, () => this.onClickBtn_Free(goods), this);
      answerTaps(row.btn_video, () => this.onClickBtn_Video(goods), this, "deliberate");
    });
  }

  override onEnable(): void {
    this.schedule(this.refresh, 1);
    this.refresh();
  }

  override onDisable(): void {
    this.unscheduleAll();
  }

  private get rows(): readonly ShopRow[] {
    return [this.skillFragment, this.diamondNode];
  }

  private readonly refresh = (): void => {
    this.rows.forEach((row, goods) => {
      row.show(standingOf(goods));
    });
  };

  private onClickBtn_Free(goods: number): void {
    const answer = claimFree(goods);
    if (answer === "given") this.refresh();
    else Messages.onShowUIFloatText.executeDelegates(REFUSALS[answer]);
  }

  private onClickBtn_Video(goods: number): void {
    const name = ItemAndRewardManager_Kelm.getInstance().getItemName(GOODS[goods] ?? 0);
    watchVideo(`加货币-${name}`, () => {
      claimForVideo(goods);
      this.refresh();
    });
  }
}
