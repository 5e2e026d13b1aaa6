import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { CurrencyBar } from "./CurrencyBar";

/** Shows the player's spirit energy. */
export class LingQiBar_Kelm extends CurrencyBar {
  protected readonly item = Item.c_lingqi;
  protected readonly message = Messages.onRefreshNumLingQi;
}
