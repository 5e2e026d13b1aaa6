import { Config_Gaming_Kelm as Tuning } from "../../data/Config_Gaming_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { mode } from "../modes/modes";

/** Weapons to be tried out from a second of the battle on. */
export interface TryOut {
  time: number;
  weapons: readonly number[];
  isFree: boolean;
}

/** The offers of the stage that is being played. */
export function planTryOuts(): TryOut[] {
  if (!mode().hasTryOuts) return [];
  for (const [[chapter, stage], { skillIds, tryTime, isFree = false }] of Tuning.VideoTrySkillConfig) {
    if (chapter !== Data.currChapterIndex + 1 || stage !== Data.currChapterProgress + 1) continue;
    return tryTime.map((time, i) => ({ time, weapons: skillIds, isFree: isFree && i === 0 }));
  }
  return [];
}
