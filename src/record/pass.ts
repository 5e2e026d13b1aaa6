import { Config_Kelm } from "../data/Config_Kelm";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import { ThePassRecordState, ThePassType } from "../data/Enums_Kelm";
import { allClearedStages } from "./chapters";
import { atFour, timeOf } from "./clock";
import { features } from "./features";

/** What was taken on a track of the pass, by level. */
export function takenOn(player: PlayerData_Kelm, track: ThePassType): ThePassRecordState[] {
  return player.thePassRewardRecord[track] ?? [];
}

export function setTaken(player: PlayerData_Kelm, track: ThePassType, record: ThePassRecordState[]): void {
  while (player.thePassRewardRecord.length < track) player.thePassRewardRecord.push([]);
  player.thePassRewardRecord[track] = record;
}

export function scoreOn(player: PlayerData_Kelm, track: ThePassType): number {
  switch (track) {
    case ThePassType.Active:
      return player.weeklyActivation;
    case ThePassType.Score:
      return features.power?.getTotalScore(player) ?? 0;
    case ThePassType.Level:
      return player.lv;
    case ThePassType.Chapter:
      return allClearedStages(player);
  }
}

export function isRewardWaiting(player: PlayerData_Kelm): boolean {
  return [...Config_Kelm.ThePassRewardConfigMap].some(([track, levels]) => {
    const taken = takenOn(player, track);
    const score = scoreOn(player, track);
    return levels.some((level, i) => {
      const isTaken = (taken[i] ?? ThePassRecordState.NONE) > ThePassRecordState.NOT_GOT;
      return level.targetCount <= score && !isTaken;
    });
  });
}

/** A new week begins for the activity points and their track. */
export function renewWeek(player: PlayerData_Kelm): void {
  const weekEnd = new Date(player.lastWeeklyActivationTime);
  weekEnd.setDate(weekEnd.getDate() + 7);
  const today = atFour(new Date(timeOf(player)));
  if (today <= weekEnd) return;
  player.lastWeeklyActivationTime = today.getTime();
  player.weeklyActivation = 0;
  player.weeklyActivationRewardRecord = 0;
  setTaken(player, ThePassType.Active, []);
}
