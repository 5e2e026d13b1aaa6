import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { CurrencyBar } from "./CurrencyBar";

/** Shows the player's pass tokens. */
export class ZhanLingBar_Kelm extends CurrencyBar {
  protected readonly item = Item.c_zhanling;
  protected readonly message = Messages.onRefreshNumZhanLing;
}
