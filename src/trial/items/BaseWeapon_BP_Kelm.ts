import type { ItemBonusInfoName_BP } from "../../data/Enums_Kelm";
import { BaseBackpackItem_BP_Kelm } from "./BaseBackpackItem_BP_Kelm";

/** A weapon out of the pack. */
export abstract class BaseWeapon_BP_Kelm extends BaseBackpackItem_BP_Kelm {
  /** What the bracers beside it give. */
  sxzyBonus: Partial<Record<ItemBonusInfoName_BP, number>> = {};

  clearSXZYBonus(): void {
    this.sxzyBonus = {};
  }
}
