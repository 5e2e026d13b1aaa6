import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { WeaponType_Kelm as Weapon } from "../../data/skills/skillIds";
import { drawAnyCards } from "../hero/cards";
import { type Mode, ordinary } from "./Mode";

/** The journey to the west, which another hero makes. */
export const westSwim: Mode = {
  ...ordinary,
  /** His strength comes from levels of his own. */
  shapeHero(hero) {
    const row = Data.getWestModuleAttr();
    if (!row) return;
    hero.maxHp = row.baseHp ?? hero.maxHp;
    hero.damagePoint = row.basePower ?? hero.damagePoint;
    hero.moveSpeed = row.baseMoveSpeed ?? hero.moveSpeed;
    hero.critProb = row.baseCritProb ?? hero.critProb;
    hero.critPowerBonus = row.baseCritPowerBonus ?? hero.critPowerBonus;
  },
  specialWeapon: () => Weapon.Special_Dual,
  cards: () => drawAnyCards(),
  hasTryOuts: false,
};
