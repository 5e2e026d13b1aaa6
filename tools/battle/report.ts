import { SkillConfigMap } from "../../src/data/Config_Kelm";
import type { Outcome } from "./fight";
import type { Strength } from "./strengths";

const minutes = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(Math.round(seconds) % 60).padStart(2, "0")}`;
const average = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** A battle on a line: how it ended, and what every weapon had to do with it. */
export function lineOf(stage: string, seed: number, { end, clock, seconds, level, kills, damage }: Outcome): string {
  const whole = Object.values(damage).reduce((sum, part) => sum + part, 0) || 1;
  const shares = Object.entries(damage)
    .sort(([, a], [, b]) => b - a)
    .map(([id, part]) => `${nameOf(Number(id))} ${Math.round((100 * part) / whole)}%`);
  const facts = [end, minutes(clock), `${minutes(seconds)} in all`, `level ${level}`, `${kills} kills`];
  return `${stage} seed ${String(seed).padStart(2)}  ${facts.join("  ")}  ${shares.join(", ")}`;
}

export function summaryOf(stage: string, { level, boxes }: Strength, outcomes: readonly Outcome[]): string {
  const won = outcomes.filter(({ end }) => end === "won").length;
  const lost = outcomes.filter(({ end }) => end === "lost").map(({ clock }) => clock);
  const falls =
    lost.length > 0 ? `, the others fell at ${minutes(Math.min(...lost))} to ${minutes(Math.max(...lost))}` : "";
  const levels = average(outcomes.map((outcome) => outcome.level)).toFixed(1);
  return `${stage} at role level ${level} with ${boxes} boxes: won ${won} of ${outcomes.length}${falls}; level ${levels} on average\n`;
}

const nameOf = (id: number): string => SkillConfigMap.get(id)?.skillName ?? "bomb";
