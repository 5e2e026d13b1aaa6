import { EnemyAniState } from "../../data/Enums_Kelm";
import { type SkillStep, SteppedSkill } from "./SteppedSkill";

/** For a blow that goes on and on. */
export const longSteps: readonly SkillStep[] = [
  { index: 0, duration: 1, isLoop: true },
  { index: 1, ani: EnemyAniState.Skill_SF, duration: 1 },
  { index: 2, ani: EnemyAniState.Skill_SF, duration: 4.5, isLoop: true },
  { index: 5, duration: 1, isLoop: true },
];

/** An attack of a master of the sword; those who serve others have learnt some of it. */
export abstract class BaseBossSkill2_Kelm extends SteppedSkill {
  protected override readonly defaultAniData: readonly SkillStep[] = [
    { index: 0, duration: 0.5, isLoop: true },
    { index: 1, ani: EnemyAniState.Skill_SF, duration: 1 },
    { index: 5, duration: 1, isLoop: true },
  ];
}
