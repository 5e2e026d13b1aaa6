import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { SkillConfigMap } from "../../data/Config_Kelm";
import { GongFa_BonusInfoName as Bonus } from "../../data/Enums_Kelm";
import { WeaponType_Kelm as Weapon } from "../../data/skills/skillIds";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";
import { features } from "../../record/features";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { GongFaBonusConfigMap, NO_BONUS } from "./GongFaBonusConfigMap";

const seconds = (value: number): string => `${value.toFixed(1)}s`;

/** Names of the bonuses, and how their values are written. */
const bonusTexts: ReadonlyMap<string, readonly [name: string, write: (value: number) => string]> = new Map([
  [Bonus.basePowerBonus, ["基础伤害", StringUtils.formatAsPercentage]],
  [Bonus.superPowerBonus, ["超武伤害", StringUtils.formatAsPercentage]],
  [Bonus.ignoreArmorProp, ["无视敌人护甲比例", StringUtils.formatAsPercentage]],
  [Bonus.bulletLifeBonus, ["子弹持续时间", seconds]],
  [Bonus.bulletDurCount, ["子弹穿透数量", String]],
  [Bonus.dotPowerBonus, ["异常状态伤害", StringUtils.formatAsPercentage]],
  [Bonus.dotTimeBonus, ["异常状态持续时间", seconds]],
]);

/** Knows what it takes to train a technique, and what that does for its weapon. */
export class GongFaUtils_Kelm {
  /** Of names by quality, and of bonuses; the first for techniques that the player doesn't have. */
  readonly ColorArr_name: readonly number[] = [0x333333, 0x365e41, 0x1b4c6e, 0x5b2f74, 0x63441c, 0x841313];
  readonly GongFaBonusConfigMap = GongFaBonusConfigMap;
  /** By the level that the technique has. */
  readonly GongFaUpgradeCostCoinConfig: readonly number[] = [
    1000, 3000, 5000, 7000, 10000, 15000, 20000, 30000, 50000, 70000, 100000, 150000, 200000, 250000, 300000,
  ];

  /** Fragments for the step up from a level, −1 being the level of a technique not owned; −1 if there is no such step. */
  getUpgradeNeedFragmentCountByLv(id: number, lv: number): number {
    const levels = GongFaBonusConfigMap.get(id) ?? GongFaBonusConfigMap.get(Weapon.RotatingKnife);
    return levels?.[lv + 1]?.needFragment ?? -1;
  }

  getNameLabelColorByQuality(quality: number): number {
    return this.ColorArr_name[quality] ?? (this.ColorArr_name[1] as number);
  }

  /** All that a bonus has gained up to a level. */
  getInfoBonus(id: number, lv: number, name: Bonus): number {
    const [header, ...levels] = GongFaBonusConfigMap.get(id) ?? [];
    if ((header?.[name] ?? NO_BONUS) === NO_BONUS) return 0;
    return levels.slice(0, Math.max(0, lv)).reduce((sum, level) => sum + level[name], 0);
  }

  getInfoDesc(id: number, lv: number, name: Bonus): string {
    const [title, write] = bonusTexts.get(name) ?? ["未知属性", String];
    return `${title} + ${write(this.getInfoBonus(id, lv, name))} `;
  }

  /** Presents a new technique, and gives it to a player who doesn't have it yet. */
  showAndTryEquipGongFa_BP(id: number): void {
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_UnlockNewSkill, id, SkillConfigMap.get(id)?.skillDescArr[0]);
    const records = LocalDataManager_Kelm.getInstance();
    if (records.gongfa_getLvById(id) >= 0) return;
    records.gongfa_setLvById(id, 0);
    records.onUnlockSkill(id);
  }
}

declare global {
  var gongFaUtils_Kelm: GongFaUtils_Kelm;
}

globalThis.gongFaUtils_Kelm = new GongFaUtils_Kelm();
features.techniques = globalThis.gongFaUtils_Kelm;
