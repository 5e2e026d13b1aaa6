import { EnemyAniState } from "../../data/Enums_Kelm";
import type { BossStep } from "./Attack";
import { release, start } from "./steps";
import { WalkingSkill } from "./WalkingSkill";

const { Walk, Skill_SF } = EnemyAniState;

/** An attack of a master of the sword; elites, who bring no steps of their own, have learnt some of it. */
export abstract class BaseBossSkill2_Kelm extends WalkingSkill {
  protected readonly defaultAniData: readonly BossStep[] = [start(Walk, 0.5, { isLoop: true }), release(Skill_SF, 1)];

  protected override get steps(): readonly BossStep[] {
    return this.attack?.anims ?? this.defaultAniData;
  }
}
