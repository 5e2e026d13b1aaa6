import type { Beat, Role } from "./beats";
import type { Stage } from "./stages";
import { twists } from "./twists";

/** A row of a spawn sheet. */
export interface SpawnRow {
  /** The row starts in the second after this one. */
  time: number;
  generateTime: number;
  /** An enemy, or below 0 an event. */
  targetId: number;
  /** 0 event, 1 normal, 2 elite, 3 boss; only for the reader of the sheet. */
  type: number;
  enemyLv: number;
  isGroup: boolean;
  /** Above 1: so many stay alive. Else `onTimeMaxCount` says how many come. */
  maxCount: number;
  onTimeMaxCount: number;
}

/** How far each part stands above the level of the common enemy. */
const roleLevels: Readonly<Record<Role, number>> = {
  plain: 1,
  rich: 1.1,
  second: 1.1,
  fast: 0.8,
  heavy: 2,
  craft: 2,
  pack: 0.8,
  flood: 1,
  elite: 4,
};

const enemyTide = -1;
const clearField = -2;
const bossRound = -3;

/** Turns the course of a stage into the rows that the spawner reads. */
export function spawnRows(stage: Stage): SpawnRow[] {
  const end = Math.max(...stage.course.map((beat) => beat.at));
  const [first, last] = stage.level;
  const levelAt = (time: number): number => first * (last / first) ** (time / end);
  const bosses = [...stage.bosses];

  const arrivals = (beat: Extract<Beat, { role: Role }>): SpawnRow => {
    const level = levelAt(beat.at) * roleLevels[beat.role];
    const base = row(beat.at, stage.cast[beat.role], beat.role === "elite" ? 2 : 1, level);
    if (beat.kind === "keep") {
      const share = beat.role === "flood" ? stage.tide : stage.crowd;
      const maxCount = Math.max(2, Math.round(beat.count * share));
      return { ...base, generateTime: beat.until - beat.at, maxCount, onTimeMaxCount: -1 };
    }
    const isGroup = beat.kind === "sweep";
    const share = isGroup || beat.role === "elite" ? 1 : stage.crowd;
    const onTimeMaxCount = Math.max(1, Math.round(beat.count * share));
    return { ...base, generateTime: beat.over, isGroup, onTimeMaxCount };
  };

  const rowsOf = (beat: Beat): SpawnRow[] => {
    switch (beat.kind) {
      case "tide":
        return [event(beat.at, enemyTide), event(beat.at, clearField)];
      case "boss": {
        // The hero has grown as well: a late boss must take more
        const level = levelAt(beat.at) * (1 + beat.at / 160) * stage.boss;
        return [event(beat.at, bossRound), { ...row(beat.at, bosses.shift() ?? 0, 3, level), onTimeMaxCount: 1 }];
      }
      case "twist":
        return rowsOf(twists[stage.twist](beat.at, beat.size));
      default:
        return [arrivals(beat)];
    }
  };

  return [...stage.course].sort((a, b) => a.at - b.at).flatMap(rowsOf);
}

function event(time: number, targetId: number): SpawnRow {
  return { ...row(time, targetId, 0, 1), maxCount: 0 };
}

function row(time: number, targetId: number, type: number, level: number): SpawnRow {
  return {
    time,
    generateTime: 1,
    targetId,
    type,
    enemyLv: Math.max(1, Math.round(level)),
    isGroup: false,
    maxCount: 1,
    onTimeMaxCount: 0,
  };
}
