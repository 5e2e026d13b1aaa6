import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { daysSince } from "../daysSince";

export const DAYS: readonly string[] = ["第一天", "第二天", "第三天", "第四天", "第五天", "第六天", "第七天"];

/** Days since the player came to the game, whose gifts are given one a day. */
export const currentDay = (): number => daysSince(LocalDataManager_Kelm.getInstance().playerData.beginnerGiftSatrtTime);

/** Today's gift is there to be taken. */
export function isTodayOpen(): boolean {
  const day = currentDay();
  return day < Config.BeginnerGiftConfig.length && !LocalDataManager_Kelm.getInstance().beginnerGift_getGiftState(day);
}
