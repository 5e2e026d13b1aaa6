import type { Node } from "#engine";
import { Armor_251_BP_Kelm } from "./Armor_251_BP_Kelm";
import { BaseWeapon_BP_Kelm } from "./BaseWeapon_BP_Kelm";

/** All weapons out of the pack read afresh what cards have changed. */
export function updateAllWeaponData(hero: Node): void {
  for (const weapon of hero.getComponents(BaseWeapon_BP_Kelm)) weapon.onResetData();
}

/** Works out anew what bracers give to the weapons beside them. */
export function onResetSXZYBonus(hero: Node): void {
  for (const weapon of hero.getComponents(BaseWeapon_BP_Kelm)) weapon.clearSXZYBonus();
  for (const bracer of hero.getComponents(Armor_251_BP_Kelm)) bracer.onInitSXZYBonus();
}
