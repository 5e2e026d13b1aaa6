import type { EnemySkillId } from "../../data/enemies/EnemySkillConfigMap";

/** Something that a boss does, and by which players know that it comes. */
export interface Attack {
  /** A row of `EnemySkillConfigMap`. */
  i: EnemySkillId;
  w: number;
  /** He calls it out when he begins, and this is heard. */
  shout?: string;
  sound?: string;
  /** How many times as hard as his touch it hurts. */
  force?: number;
}
