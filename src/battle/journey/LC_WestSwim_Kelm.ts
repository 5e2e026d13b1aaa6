import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { WeaponType_Kelm as Weapon } from "../../data/skills/skillIds";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { BattleRoot } from "../arena/BattleRoot";
import { SkillUtils_Kelm } from "../hero/SkillUtils_Kelm";
import type { Place } from "../modes/Mode";

/** Root of the scene in which the Great Sage fights his way to the west. */
export class LC_WestSwim_Kelm extends BattleRoot {
  static ins: LC_WestSwim_Kelm;

  protected readonly waitingText = "准备进入...";

  override onLoad(): void {
    LC_WestSwim_Kelm.ins = this;
    Data.mode = "westSwim";
    super.onLoad();
  }

  /** He learns only the techniques that were chosen for him, and his knives keep their form. */
  protected override begin(place: Place): void {
    super.begin(place);
    SkillUtils_Kelm.EnableSkillArr = [];
    Data.SkillStateMap.set(Weapon.Super_RotatingKnife, 1);
    for (const id of Data.westModuleSelectSkills) SkillUtils_Kelm.registerSkill(id);
  }

  /** The map lies open again, with what the battle has changed. */
  protected override async goHome(): Promise<void> {
    await super.goHome();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_WestSwim);
  }
}
