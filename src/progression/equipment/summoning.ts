import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { ItemType_Kelm as Item, QuestTargetID } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";

/**
 * Opens many boxes at once. Keys and pieces change hands here and are stored together; the dialogs that follow only ask
 * which of the pieces shall be worn.
 */
export function summon(count: number): void {
  const records = LocalDataManager_Kelm.getInstance();
  const { playerData: player } = records;
  player.summonedEquipment = EquipmentUtils_Kelm.onMultiSummon(count, player);
  player.item_addCountById(Item.c_boxKey, -count);
  Messages.onQuestProgressIncr.executeDelegates(QuestTargetID.OpenBox, count);
  records.onSaveData();
  showSummoned();
  Messages.onBeginnerQuestProgressIncr.executeDelegates();
}

/** Asks for the pieces that the player has not decided on yet, maybe since his last visit. False if there are none. */
export function showSummoned(): boolean {
  const { summonedEquipment } = LocalDataManager_Kelm.getInstance().playerData;
  if (summonedEquipment.length === 0) return false;
  Messages.onShowDia.executeDelegates(Asset.APK_UIDia_MultiSummonRewards, summonedEquipment);
  return true;
}
