import type { SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import { type Arrival, type Beat, type Crowd, keep, type Role } from "./beats";
import type { Stage } from "./stages";

/** How far each part stands above the level of the common enemy. */
const roleLevels: Readonly<Record<Role, number>> = {
  plain: 1,
  rich: 1.1,
  second: 3,
  fast: 2,
  heavy: 2,
  giant: 5,
  marksman: 2.5,
  craft: 3,
  pack: 0.8,
  lurker: 1,
  flood: 0.85,
};
const leaderLevel = 4;
/** Each of those who come together. */
const shared = 0.65;

/** How many walk about in the first second, and how many times as many of all kinds come in the last one. */
const usualCrowd = 76;
const growth = 1.15;

/** Seconds for which a leader tries to come into a full field. */
const patience = 8;

/** The crowd gets stronger sooner than the hero does; later he catches up. */
const bend = 0.7;

const enemyTide = -1;
const clearField = -2;
const bossRound = -3;

/** Turns the course of a stage into the rows that the spawner reads. */
export function spawnRows(stage: Stage): SpawnRow[] {
  const bosses = [...stage.bosses];
  const { leaders } = stage.cast;
  let leader = 0;
  const rows = withCrowds(stage)
    .sort((a, b) => a.at - b.at)
    .flatMap((beat) => {
      if (beat.kind === "tide") return [event(beat.at, enemyTide), event(beat.at, clearField)];
      if (beat.kind === "boss") return bossRows(stage, beat.at, bosses.shift());
      if (beat.kind === "leader") return [leaderRow(stage, beat.at, leaders[leader++ % leaders.length] as number)];
      return [arrivalRow(stage, beat)];
    });
  if (bosses.length > 0) throw new Error(`${stage.sheet}: no round for boss ${bosses}`);
  return rows;
}

// ---- the common crowd ----

/** One of its kinds. */
interface Strand {
  role: Role;
  at: number;
  until: number;
  count: number;
  /** Rows for it: those who come with a later one are stronger. */
  steps: number;
}

/** It gets all rows that are left, so that it grows as evenly as the sheet allows. */
function withCrowds({ sheet, bosses, hasMarksmen, course: { beats, rows } }: Stage): Exclude<Beat, Crowd>[] {
  const others = beats.filter((beat) => beat.kind !== "crowd");
  const strands = beats
    .flatMap((beat) => (beat.kind === "crowd" ? strandsOf(beat) : []))
    .filter(({ role }) => role !== "marksman" || hasMarksmen);
  const companions = bosses.flat().length - bosses.length;
  const free = others.reduce(
    (left, { kind }) => left - (kind === "tide" || kind === "boss" ? 2 : 1),
    rows - companions,
  );
  // where the sheet is too short for them, there are no marksmen
  while (strands.length > free) {
    const spare = strands.findLastIndex(({ role }) => role === "marksman");
    if (spare < 0) throw new Error(`${sheet}: ${strands.length - free} rows too many`);
    strands.splice(spare, 1);
  }
  const stepOf = ({ at, until, steps }: Strand): number => (until - at) / steps;
  for (let left = free - strands.length; left > 0; left--)
    strands.reduce((longest, next) => (stepOf(next) > stepOf(longest) ? next : longest)).steps++;
  return [...others, ...strands.flatMap(split)];
}

function strandsOf({ at, until, mix }: Crowd): Strand[] {
  return Object.entries(mix).map(([role, share]) => ({
    role: role as Role,
    at,
    until,
    count: usualCrowd * share,
    steps: 1,
  }));
}

function split({ role, at, until, count, steps }: Strand): Arrival[] {
  const time = (step: number): number => Math.round(at + ((until - at) * step) / steps);
  return Array.from({ length: steps }, (_, i) => keep(time(i), time(i + 1), role, count));
}

// ---- rows ----

/** From 0 to 1. */
function progressAt({ course }: Stage, time: number): number {
  return time / Math.max(...course.beats.map((beat) => beat.at));
}

/** Level of the common enemy: it grows by the same share every second. */
function levelAt(stage: Stage, time: number): number {
  return stage.level * stage.rise ** (progressAt(stage, time) ** bend - 1);
}

function countOf(stage: Stage, { at, role, count }: Arrival): number {
  if (role === "pack") return count;
  return Math.round(count * stage.crowd * (1 + (growth - 1) * progressAt(stage, at)));
}

function arrivalRow(stage: Stage, beat: Arrival): SpawnRow {
  const { at, kind, role } = beat;
  const arrived = row(at, stage.cast[role], 1, levelAt(stage, at) * roleLevels[role]);
  const count = countOf(stage, beat);
  if (kind === "keep")
    return { ...arrived, generateTime: beat.until - at, maxCount: Math.max(2, count), onTimeMaxCount: -1 };
  return { ...arrived, generateTime: beat.over, isGroup: kind === "sweep", onTimeMaxCount: Math.max(1, count) };
}

/** In a full field he waits for room. */
function leaderRow(stage: Stage, at: number, id: number): SpawnRow {
  const leader = row(at, id, 2, levelAt(stage, at) * leaderLevel);
  return { ...leader, generateTime: patience, maxCount: 2, onTimeMaxCount: 1 };
}

/** The hero grows in a battle as well, so a late boss must take more. */
function bossRows(stage: Stage, at: number, round: Stage["bosses"][number] | undefined): SpawnRow[] {
  if (!round) throw new Error(`${stage.sheet}: no boss for the round at ${at} s`);
  const those = [round].flat();
  const level = levelAt(stage, at) * (0.5 + at / 137) * stage.boss * (those.length > 1 ? shared : 1);
  return [event(at, bossRound), ...those.map((id) => ({ ...row(at, id, 3, level), onTimeMaxCount: 1 }))];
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
