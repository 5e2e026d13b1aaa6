import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { SteppedBoss } from "../SteppedBoss";
import type { SkillStep, SteppedAttack } from "../SteppedSkill";

/** A sword that fights by itself leaves both hands for the gourd, until it has to be caught again. */
const whileHeDrinks = (seconds: number): SkillStep[] => [
  { index: 0, name: "dj", duration: 1.33, isLoop: true },
  { index: 1, name: "jn-yj-1", duration: 2 },
  { index: 2, name: "jn-yj-dj", duration: seconds, isLoop: true },
  { index: 3, name: "jn-yj-2", duration: 1.5, isWeary: true },
  { index: 5, name: "xz", duration: 1, isLoop: true },
];

/** Fights as he drinks: more than is good for him, and between two blows he has to sit down. */
export class Boss_LingHuChong_Kelm extends SteppedBoss {
  protected readonly skillDataArr: readonly SteppedAttack[] = [
    {
      i: 70001,
      w: 100,
      shout: "醉里回风",
      sound: Config.SEF_LHC_Whirl,
      force: 6,
      anims: [
        { index: 0, name: "dj", duration: 0.2 },
        { index: 1, name: "jn-cd1", duration: 1.16 },
        { index: 2, name: "jn-cd2", duration: 1, isLoop: true },
        { index: 4, name: "di-hj", duration: 1.66, isWeary: true },
        { index: 5, name: "xz", duration: 1, isLoop: true },
      ],
    },
    {
      i: 80001,
      w: 100,
      shout: "连环三剑",
      sound: Config.SEF_LHC_Cuts,
      force: 1,
      anims: [
        { index: 0, name: "dj", duration: 0.5, isLoop: true },
        { index: 1, name: "jn-bj", duration: 1.16 },
        { index: 5, name: "xz", duration: 1, isLoop: true, isWeary: true },
      ],
    },
    {
      i: 90001,
      w: 100,
      shout: "飞剑乱舞",
      sound: Config.SEF_LHC_Dance,
      force: 0.45,
      anims: whileHeDrinks(4.5),
    },
    {
      i: 100001,
      w: 100,
      shout: "狂风快剑",
      sound: Config.SEF_LHC_Gale,
      force: 0.7,
      anims: whileHeDrinks(6),
    },
  ];
}
