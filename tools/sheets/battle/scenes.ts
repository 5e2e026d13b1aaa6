import { type Beat, come, crowd, keep, sweep } from "./beats";

/**
 * What a minute of a battle is remembered for. All of them begin with a few seconds in which the last one fades, and
 * leave time at their end to gather gems. Counts are those of an average stage; they grow with the time (spawnRows.ts).
 */
export type Scene = (at: number) => readonly Beat[];

/** They come one after the other, and then more. */
export const outset: Scene = (at) => [
  come(at, "plain", 40, 15),
  crowd(at + 12, at + 56, ["rich", "plain"]),
  come(at + 34, "fast", 8, 6),
];

/** Packs cross the field from corner to corner. */
export const swarm: Scene = (at) => [
  crowd(at + 1, at + 54, ["second", "rich"], 0.8),
  sweep(at + 8),
  sweep(at + 24, 2, 4),
  sweep(at + 42, 2, 3),
];

/** It gets quiet; then they step out on all sides at once, and he who has called them comes with the second ring. */
export const ambush: Scene = (at) => [
  crowd(at + 1, at + 14, ["plain", "rich"], 0.7),
  come(at + 20, "lurker", 18),
  crowd(at + 26, at + 52, ["rich", "plain"], 0.7),
  come(at + 36, "lurker", 16),
  { kind: "leader", at: at + 43 },
];

/** A leader with his guard. */
export const guard: Scene = (at) => [
  { kind: "leader", at: at + 5 },
  keep(at + 6, at + 50, "heavy", 4),
  crowd(at + 1, at + 54, ["rich", "second"], 0.8),
];

/** The slow and strong close in on all sides. */
export const wall: Scene = (at) => [
  crowd(at + 1, at + 54, ["second", "plain"], 0.7),
  come(at + 8, "heavy", 6),
  come(at + 30, "heavy", 8),
];

/** Nobody here walks. */
export const chase: Scene = (at) => [crowd(at + 1, at + 54, ["plain", "rich"], 0.6), keep(at + 6, at + 50, "fast", 10)];

/** Those with a craft, behind the backs of the others. */
export const volley: Scene = (at) => [
  crowd(at + 1, at + 54, ["rich", "second"], 0.8),
  come(at + 6, "craft", 3, 6),
  come(at + 24, "craft", 6, 24),
];

/** The field is cleared, and then there is nothing else to be seen. */
export const tide: Scene = (at) => [
  { kind: "tide", at },
  keep(at, at + 38, "flood", 110),
  come(at + 20, "fast", 8, 12),
  crowd(at + 42, at + 52, ["plain"], 0.6),
];

/** Takes no time: the clock stands still. */
export const boss: Scene = (at) => [{ kind: "boss", at }];
