import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { DateUtils } from "../framework/utils/DateUtils";
import { timeOf } from "./clock";

/** Days begin at midnight; only a start of the game counts as a login. */
export function beginDay(player: PlayerData_Kelm, isLogin: boolean): void {
  const now = timeOf(player);
  const isNew = DateUtils.getDaysBetween(now, player.lastSaveTime) > 0;
  player.lastSaveTime = now;
  if (isNew) renewDay(player, isLogin);
}

export function renewDay(player: PlayerData_Kelm, isLogin: boolean): void {
  player.gameDays++;
  if (isLogin) {
    player.loginDays++;
    console.log("当前登录天数：", player.loginDays);
  }
  player.numOfTodayOpenKeyBox = 0;
  player.numOfTodayQuickExploreTime = 0;
  for (const row of player.currencyShopData ?? []) row[2] = 0;
}
