import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { ItemType_Kelm as Item, QuestTargetID } from "../../data/Enums_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { daysSince } from "../daysSince";

export const FREE_KEYS = 20;
/** Keys that fly at the most. */
const FLYING = 30;

/** Each day has some keys that cost nothing. */
export const areKeysFree = (): boolean =>
  daysSince(LocalDataManager_Kelm.getInstance().playerData.lastFreeDailyGift) > 0;

/** Takes them, once a day. */
export function takeFreeKeys(): void {
  if (!areKeysFree()) return;
  const { playerData, today } = LocalDataManager_Kelm.getInstance();
  playerData.lastFreeDailyGift = today;
  giveKeys(FREE_KEYS);
}

/** A chest of keys opens, and they fly to where the player uses them. */
export function giveKeys(count: number): void {
  AudioMag.getInstance().playSound(Config.SEF_BOX_OpenGamingBOX);
  const { playerData, now } = LocalDataManager_Kelm.getInstance();
  playerData.item_addCountById(Item.c_boxKey, count);
  playerData.lastDailyGiftTime = now;
  Messages.onShowFloatKey.executeDelegates(Math.min(count, FLYING));
  Messages.onQuestProgressIncr.executeDelegates(QuestTargetID.EarnKey, count);
}
