import { nameOfBoss } from "../../data/enemies/leaderNames";
import type { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";

/** What bosses are called who fight side by side; some have one name together. */
export const namesOf = (bosses: readonly BaseEnemy_Kelm[]): string =>
  [...new Set(bosses.map(({ enemyData }) => nameOfBoss(enemyData)))].join(" ");
