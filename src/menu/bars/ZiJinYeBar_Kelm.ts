import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { CurrencyBar } from "./CurrencyBar";

/** Shows the player's zijinye leaves. */
export class ZiJinYeBar_Kelm extends CurrencyBar {
  protected readonly item = Item.c_zijinye;
  protected readonly message = Messages.onRefreshZiJinYeBar;
}
