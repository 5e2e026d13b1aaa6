import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { ItemType_Kelm as Item, QuestTargetID } from "../../data/Enums_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { daysSince } from "../daysSince";

/** Keys that fly at the most. */
const FLYING = 30;

/** Each day has some keys that cost nothing. */
export const areKeysFree = (): boolean =>
  daysSince(LocalDataManager_Kelm.getInstance().playerData.lastFreeDailyGift) > 0;

/** A chest of keys opens, and they fly to where the player uses them. */
export function giveKeys(count: number): void {
  AudioMag.getInstance().playSound(Config.SEF_BOX_OpenGamingBOX);
  LocalDataManager_Kelm.getInstance().playerData.item_addCountById(Item.c_boxKey, count);
  Messages.onShowFloatKey.executeDelegates(Math.min(count, FLYING));
  Messages.onQuestProgressIncr.executeDelegates(QuestTargetID.EarnKey, count);
}
