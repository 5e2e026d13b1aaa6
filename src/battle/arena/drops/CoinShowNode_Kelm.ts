import { Component, type Sprite } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { DropItemType } from "../../../data/Enums_Kelm";

/** Coins, the more of them the more they are worth. */
export class CoinShowNode_Kelm extends Component {
  sprite!: Sprite;
  /** Pictures by their path, from the fewest coins to the most. */
  sfArr!: readonly string[];

  override onLoad(): void {
    this.node.on(Config.e_RefreshCoinSF, this.onRefresh, this);
  }

  private onRefresh(type: DropItemType): void {
    this.sprite.frame = this.sfArr[(type - DropItemType.Coin_1) % this.sfArr.length] ?? "";
  }
}
