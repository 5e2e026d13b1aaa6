import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { InfoType_Kelm as Info } from "../../data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import type { PlayerLevelInfoData } from "../../data/sheetRows";

const columns: Partial<Record<Info, keyof PlayerLevelInfoData>> = {
  [Info.DamagePoint]: "damagePoint",
  [Info.HP]: "maxHp",
  [Info.Armor]: "armor",
  [Info.MoveSpeed]: "moveSpeed",
  [Info.RestoreLife]: "restoreLife",
  [Info.ExpBonus]: "expBonus",
  [Info.Lucky]: "lucky",
};

/** What the hero brings into a battle from his level. */
export function heroAttribute(player: PlayerData_Kelm, type: Info): number {
  const column = columns[type];
  return (column && Config.PlayerLevelInfoConfigMap.get(player.lv)?.[column]) ?? 0;
}
