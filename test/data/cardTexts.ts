import trialSkills from "../../bundles/Kelm_3_common/load/json/trialBP/SkillConfigBP.json";
import { SkillConfigMap } from "../../src/data/Config_Kelm";

/** All that cards can say about skills. */
export const battleTexts = [...SkillConfigMap.values()].flatMap(({ skillDescArr }) => skillDescArr);
/** The card of the trial shows the number at their end by itself. */
export const trialTexts = trialSkills.Skill.map(({ desc }) => desc.replace(/[+-]?\d+(%|秒|银币)?$/, ""));
