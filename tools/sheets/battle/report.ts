import { Happening, type SpawnRow } from "../../../src/battle/enemies/spawning/SpawnRow";
import { EnemyConfigMap } from "../../../src/data/enemies/EnemyConfigMap";
import { nameOfEnemy } from "../../../src/data/enemies/leaderNames";
import { minutes } from "../../minutes";
import { estimate } from "./estimate";
import { remarksOn } from "./remarks";
import { spawnRows } from "./spawnRows";
import { chapterStages, eventStages, sheetName } from "./stages";

/** A line a stage; with the name of one the story of that battle instead. */
export function stageReport(only?: string): string {
  const stages = [...chapterStages, ...eventStages];
  if (only) {
    const told = stages.find(({ sheet }) => sheet === sheetName(only));
    if (!told) throw new Error(`There is no stage ${only}`);
    return [...spawnRows(told).map(story), ...remarksOn([told])].join("\n");
  }
  const lines = stages.map((stage) => {
    const rows = spawnRows(stage);
    const { seconds, enemies, healthPerSecond, damage, bossHealth, hardship } = estimate(rows);
    const numbers = [rows.length, seconds, enemies, healthPerSecond, damage, bossHealth, hardship];
    return [stage.sheet.padEnd(10), ...numbers.map((value) => String(Math.round(value)).padStart(9))].join("");
  });
  const heads = ["rows", "seconds", "enemies", "health/s", "damage", "boss", "hardship"];
  return [`stage     ${heads.map((head) => head.padStart(9)).join("")}`, ...lines].join("\n");
}

const events: Readonly<Record<number, string>> = {
  [Happening.EnemyTide]: "— tide —",
  [Happening.ClearField]: "field cleared",
  [Happening.BossRound]: "— boss round —",
};

function story(row: SpawnRow): string {
  const minute = minutes(row.time);
  const enemy = EnemyConfigMap.get(row.targetId);
  if (!enemy) return `${minute}  ${events[row.targetId] ?? row.targetId}`;
  const amount =
    row.onTimeMaxCount < 0
      ? `${row.maxCount} alive for ${row.generateTime} s`
      : `${row.onTimeMaxCount}${row.isGroup ? " packs" : ""} in ${row.generateTime} s`;
  return `${minute}  ${nameOfEnemy(enemy)} ${row.targetId}, level ${row.enemyLv}: ${amount}`;
}
