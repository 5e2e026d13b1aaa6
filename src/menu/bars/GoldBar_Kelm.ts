import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { CurrencyBar } from "./CurrencyBar";

/** Shows the player's coins. */
export class GoldBar_Kelm extends CurrencyBar {
  protected readonly item = Item.c_coin;
  protected readonly message = Messages.onRefreshGoldBar;
}
