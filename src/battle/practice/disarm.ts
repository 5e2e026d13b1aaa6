import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { Player_Kelm } from "../hero/Player_Kelm";

/** Passive skills have smaller ids. */
const WEAPONS = 200;

/** Takes all weapons from the hero, who can then learn them anew. */
export function disarm(): void {
  for (const id of [...Data.SkillStateMap.keys()]) if (id > WEAPONS) Data.SkillStateMap.delete(id);
  Data.WeaponIdArr = [];
  Data.PlayerNode?.getComponent(Player_Kelm)?.onRecoveryAllWepaon();
}
