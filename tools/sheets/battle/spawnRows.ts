import type { SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import type { Arrival, Role } from "./beats";
import type { Stage } from "./stages";
import { twists } from "./twists";

/** How far each part stands above the level of the common enemy. */
const roleLevels: Readonly<Record<Role, number>> = {
  plain: 1,
  rich: 1.1,
  second: 1.1,
  fast: 0.8,
  heavy: 2,
  craft: 2,
  pack: 0.8,
  flood: 1.3,
  elite: 4,
};

/** The masses, and how many times the timeline's count of them comes in the first and in the last second. */
const masses: readonly Role[] = ["plain", "rich", "second", "fast"];
const growth = [1.5, 3.5] as const;

/** Seconds for which an elite tries to come. */
const patience = 6;

const enemyTide = -1;
const clearField = -2;
const bossRound = -3;

/** Turns the course of a stage into the rows that the spawner reads. */
export function spawnRows(stage: Stage): SpawnRow[] {
  const bosses = [...stage.bosses];
  const rows = [...stage.course]
    .sort((a, b) => a.at - b.at)
    .map((beat) => (beat.kind === "twist" ? twists[stage.twist](beat.at, beat.size) : beat))
    .flatMap((beat) => {
      if (beat.kind === "tide") return [event(beat.at, enemyTide), event(beat.at, clearField)];
      if (beat.kind === "boss") return bossRows(stage, beat.at, bosses.shift());
      return [arrival(stage, beat)];
    });
  if (bosses.length > 0) throw new Error(`${stage.sheet}: no round for boss ${bosses}`);
  return rows;
}

/** Level of the common enemy: it grows by the same share every second. */
function levelAt(stage: Stage, time: number): number {
  const [first, last] = stage.level;
  return first * (last / first) ** progressAt(stage, time);
}

function crowdAt(stage: Stage, role: Role, time: number): number {
  if (role === "pack" || role === "elite") return 1;
  if (role === "flood") return stage.tide;
  if (!masses.includes(role)) return stage.crowd;
  const [first, last] = growth;
  return stage.crowd * (first + (last - first) * progressAt(stage, time));
}

/** From 0 to 1. */
function progressAt({ course }: Stage, time: number): number {
  return time / Math.max(...course.map((beat) => beat.at));
}

function arrival(stage: Stage, beat: Arrival): SpawnRow {
  const { at, kind, role, count } = beat;
  const arrived = row(at, stage.cast[role], role === "elite" ? 2 : 1, levelAt(stage, at) * roleLevels[role]);
  const crowd = Math.round(count * crowdAt(stage, role, at));
  if (kind === "keep")
    return { ...arrived, generateTime: beat.until - at, maxCount: Math.max(2, crowd), onTimeMaxCount: -1 };
  const come = { ...arrived, generateTime: beat.over, isGroup: kind === "sweep", onTimeMaxCount: Math.max(1, crowd) };
  return role === "elite" ? withPatience(come) : come;
}

/** In a full field he waits for room, also beside those who came before him. */
function withPatience(elite: SpawnRow): SpawnRow {
  const { generateTime, onTimeMaxCount } = elite;
  return { ...elite, generateTime: generateTime + patience, maxCount: onTimeMaxCount + 2 };
}

/** The hero grows in a battle as well, so a late boss must take more. */
function bossRows(stage: Stage, at: number, id: number | undefined): SpawnRow[] {
  if (!id) throw new Error(`${stage.sheet}: no boss for the round at ${at} s`);
  const level = levelAt(stage, at) * (0.5 + at / 137) * stage.boss;
  return [event(at, bossRound), { ...row(at, id, 3, level), onTimeMaxCount: 1 }];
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
