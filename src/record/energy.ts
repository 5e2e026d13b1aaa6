import { Config_Kelm } from "../data/Config_Kelm";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { ItemType_Kelm as Item, QuestTargetID } from "../data/Enums_Kelm";
import { DelegateManager_Kelm as Hub } from "../framework/messages/DelegateManager_Kelm";
import { StringUtils } from "../framework/utils/StringUtils";

/** Credits the energy that has come back since the last call. Returns the time until the next point, or nothing when full. */
export function regrowEnergy(player: PlayerData_Kelm): string {
  const now = Date.now();
  const interval = Config_Kelm.EnergyRecoveryTime * 1000;
  followClock(player, now);
  const points = Math.floor((now - player.energy_lastRecoveryTime) / interval);
  player.energy_lastRecoveryTime += points * interval;
  const missing = Config_Kelm.MaxEnergyRecoveryCount - player.item_getCountById(Item.c_energy);
  if (points > 0 && missing > 0) player.item_addCountById(Item.c_energy, Math.min(points, missing));
  if (points >= missing) {
    player.energy_lastRecoveryTime = now;
    return "";
  }
  const seconds = Math.floor((now - player.energy_lastRecoveryTime) / 1000);
  return StringUtils.Format_Time_mmss(Config_Kelm.EnergyRecoveryTime - seconds);
}

/** Energy goes on when the clock is set back. When it is set right again, the time between was paid already. */
function followClock(player: PlayerData_Kelm, now: number): void {
  if (player.energy_lastRecoveryTime > now) {
    player.energy_givenUntil = Math.max(player.energy_givenUntil, player.energy_lastRecoveryTime);
    player.energy_lastRecoveryTime = now;
  } else if (player.energy_givenUntil <= now) {
    player.energy_lastRecoveryTime = Math.max(player.energy_lastRecoveryTime, player.energy_givenUntil);
  }
}

export function spendEnergy(player: PlayerData_Kelm, amount: number): boolean {
  if (player.item_getCountById(Item.c_energy) < amount) return false;
  player.item_addCountById(Item.c_energy, -amount);
  Hub.onQuestProgressIncr.executeDelegates(QuestTargetID.CostStamina, 5);
  return true;
}

/** A battle without a result costs nothing, whether it never began or the phone has closed the game meanwhile. */
export function returnBattlePrice(player: PlayerData_Kelm): void {
  const { battlePrice } = player;
  if (battlePrice === 0) return;
  player.battlePrice = 0;
  player.item_addCountById(Item.c_energy, battlePrice);
  Hub.onQuestProgressIncr.executeDelegates(QuestTargetID.CostStamina, -battlePrice);
}
