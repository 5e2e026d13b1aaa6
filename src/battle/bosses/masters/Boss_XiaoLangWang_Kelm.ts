import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { SteppedBoss } from "../SteppedBoss";
import type { SkillStep, SteppedAttack } from "../SteppedSkill";

/** Whoever is that fast is soon out of breath. */
const pant: SkillStep = { index: 5, name: "xz", duration: 1, isLoop: true, isWeary: true };

/** Has his father's banner and twice his speed; thinking he leaves to others. */
export class Boss_XiaoLangWang_Kelm extends SteppedBoss {
  protected readonly skillDataArr: readonly SteppedAttack[] = [
    {
      i: 1170001,
      w: 100,
      shout: "残月撕咬",
      sound: Config.SEF_XLW_Bite,
      force: 2.5,
      anims: [{ index: 0, name: "attack1", duration: 0.6 }, { index: 1, name: "attack1", duration: 0.4 }, pant],
    },
    {
      i: 1180001,
      w: 100,
      shout: "弯月回旋",
      sound: Config.SEF_XLW_Blade,
      force: 4,
      anims: [
        { index: 0, name: "attack2", duration: 1.7 },
        { index: 2, name: "attack2", duration: 2, speed: 0.2 },
        pant,
      ],
    },
    {
      i: 1190001,
      w: 100,
      shout: "千里追风",
      sound: Config.SEF_XLW_Charge,
      force: 5,
      anims: [
        { index: 0, name: "attack3", duration: 0.5 },
        { index: 1, name: "attack3", duration: 1, speed: 0.1 },
        { index: 2, name: "attack3", duration: 0.5, speed: 0.8 },
        { index: 3, name: "attack3", duration: 0.7, isWeary: true },
        pant,
      ],
    },
  ];
}
