import { GongfaConfigBPMap } from "../../data/Config_Kelm";
import { ItemBonusInfoName_BP as Bonus } from "../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { getSXZYItemIdArr } from "../grid";
import { BaseBackpackItem_BP_Kelm } from "./BaseBackpackItem_BP_Kelm";
import { BaseWeapon_BP_Kelm } from "./BaseWeapon_BP_Kelm";
import { ItemCompMap } from "./ItemCompMap";

/** The bracer: every weapon that touches it in the pack strikes harder. */
export class Armor_251_BP_Kelm extends BaseBackpackItem_BP_Kelm {
  onInitSXZYBonus(): void {
    const items = Data.backpackItemCompMap;
    const own = items?.get(this.id)?.itemData;
    if (!items || !own) return;
    const bonus = GongfaConfigBPMap.get(this.type)?.qualityPowerRatioArr[this.lv - 1] ?? 0;
    const grid = Data.backpackGridStateArr ?? [];
    for (const id of getSXZYItemIdArr(grid, own.rowIndex, own.colIndex, this.id, this.type)) {
      const weapon = items.get(id)?.comp;
      if (!(weapon instanceof BaseWeapon_BP_Kelm)) continue;
      weapon.sxzyBonus[Bonus.sxzy_powerBonus] = (weapon.sxzyBonus[Bonus.sxzy_powerBonus] ?? 0) + bonus;
    }
  }
}

ItemCompMap.set(251, Armor_251_BP_Kelm);
