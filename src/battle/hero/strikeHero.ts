import type { Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { Wounds } from "../hud/Wounds";

/** Hurts the hero, who sees from where. */
export function strikeHero(striker: Node, isMelee: boolean, power: number, ignoresArmor = false): void {
  Wounds.striker = striker;
  Data.onAttackPlayer(isMelee, power, ignoresArmor);
  Wounds.striker = null;
}
