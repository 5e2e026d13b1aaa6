import type { Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { Wounds } from "../hud/Wounds";

/** Hurts the hero, who sees from where, and at last from whom: a bullet is not the one to blame. */
export function strikeHero(
  striker: Node,
  isMelee: boolean,
  power: number,
  ignoresArmor = false,
  sender: Node | null = striker,
): void {
  Wounds.striker = striker;
  Wounds.sender = sender;
  Data.onAttackPlayer(isMelee, power, ignoresArmor);
  Wounds.striker = Wounds.sender = null;
}
