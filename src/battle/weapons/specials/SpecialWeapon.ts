import { GongFa_BonusInfoName as Bonus } from "../../../data/Enums_Kelm";
import { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";

/** A weapon that no card offers: it belongs to the hero, no technique makes it better, and no armour stops it. */
export abstract class SpecialWeapon extends BasePlayerWeapon_Kelm {
  protected readonly bulletLifeBonus: number = 5;

  protected override onInitGongFaBonus(): void {
    this.gongfaData.set(Bonus.basePowerBonus, 0);
    this.gongfaData.set(Bonus.ignoreArmorProp, 1);
    this.gongfaData.set(Bonus.bulletLifeBonus, this.bulletLifeBonus);
    this.gongfaData.set(Bonus.bulletDurCount, 0);
    this.gongfaData.set(Bonus.dotPowerBonus, 1);
    this.gongfaData.set(Bonus.dotTimeBonus, 4);
  }

  /** The same weapon, but as strong as is told whenever somebody asks. */
  withPower(power: () => number): this {
    return Object.create(this, { power: { get: power } });
  }
}
