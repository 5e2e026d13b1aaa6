import { Component, type Label, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";
import type { GoodsShelf } from "./GoodsShelf";
import type { Hand } from "./Hand";
import { SubItem_TempBackpackItem_BP_Kelm as Item } from "./SubItem_TempBackpackItem_BP_Kelm";

const AFFORDABLE = 0xffffff;
const TOO_DEAR = 0xff4444;

/** Sells new shelves: one is free in each layer, the others cost coins or a video. */
export class Shop extends Component {
  hand!: Hand;
  shelf!: GoodsShelf;
  btn_refresh!: Node;
  btn_videoRefresh!: Node;
  /** The price on the button. */
  coinNode!: Node;
  lbl_refreshCoinCount!: Label;

  override onLoad(): void {
    answerTaps(this.btn_refresh, this.onRefresh, this);
    answerTaps(this.btn_videoRefresh, this.onVideoRefresh, this);
  }

  /** The first shelf of a wave may have more on it. */
  open(): void {
    this.roll(Data.globalData_BP?.shopRefreshItemCountBonus);
  }

  private get price(): number {
    const run = Data.globalData_BP;
    if (!run || run.shopFreeRefreshTime > 0) return 0;
    return Math.ceil(run.baseShopRefreshCost * (1 + run.shopRefreshCostBonus));
  }

  private roll(more = 0, isForVideo = false): void {
    const run = Data.globalData_BP;
    if (!run) return;
    this.showPrice();
    const count = run.baseShopRefreshItemCount + more;
    const goods = Pack.getTempItemDataArr(Data.shopRefreshTime++, count, isForVideo, run.lv2ItemProBonus);
    this.shelf.layOut(goods.flatMap((itemData) => Item.create(this.hand, itemData) ?? []));
  }

  private showPrice(): void {
    const { price } = this;
    this.coinNode.active = price > 0;
    this.lbl_refreshCoinCount.text = String(price);
    this.lbl_refreshCoinCount.node.color = (Data.globalData_BP?.currCoinCount ?? 0) < price ? TOO_DEAR : AFFORDABLE;
  }

  private onRefresh(): void {
    const run = Data.globalData_BP;
    if (!run || !this.hand.settle()) return;
    const { price } = this;
    if (price === 0) run.shopFreeRefreshTime--;
    else if (price > run.currCoinCount) return;
    else this.addCoins(-price);
    this.roll();
  }

  private onVideoRefresh(): void {
    if (!this.hand.settle()) return;
    watchVideo("36-背包-刷新", () => this.roll(0, true));
  }

  private addCoins(count: number): void {
    const run = Data.globalData_BP;
    if (!run) return;
    run.currCoinCount += count;
    Messages.onRefreshShopCoinCount.executeDelegates(run.currCoinCount);
  }
}
