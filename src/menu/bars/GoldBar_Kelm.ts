import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { CurrencyBar } from "./CurrencyBar";

/** Shows the player's coins. */
export class GoldBar_Kelm extends CurrencyBar {
  protected readonly message = Messages.onRefreshGoldBar;
}
