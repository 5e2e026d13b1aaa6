import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { ItemType_Kelm as Item } from "../data/Enums_Kelm";
import { ItemAndRewardManager_Kelm } from "../framework/items/ItemAndRewardManager_Kelm";
import { DelegateManager_Kelm as Messages } from "../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

/** Takes a price from the player, or tells him what he has too little of; some places have a name of their own for it. */
export function pay(itemId: number, price: number, name?: string): boolean {
  const { playerData } = LocalDataManager_Kelm.getInstance();
  if (playerData.item_checkCountById(itemId, price)) {
    playerData.item_addCountById(itemId, -price);
    return true;
  }
  if (itemId === Item.c_coin) askForCoins();
  else {
    const known = name ?? ItemAndRewardManager_Kelm.getInstance().getItemName(itemId);
    Messages.onShowUIFloatText.executeDelegates(`${known}不足`);
  }
  return false;
}

/** Tells the player that he has too few, and where there are more. */
export function askForCoins(): void {
  Messages.onShowUIFloatText.executeDelegates("铜钱不足");
  Messages.onShowDia.executeDelegates(Asset.APK_UIDia_GetCoin);
}
