import type { Place } from "../../src/battle/practice/practice";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";

/** What a player has made of his hero outside of battles. */
export interface Strength {
  /** Role level. */
  level: number;
  /** Boxes of equipment that he has opened; he wears the best of what was in them. */
  boxes: number;
}

/** The strength for which each stage is made: what a player has when he comes there, who watches no videos. */
export const strengths: Readonly<Record<string, Strength>> = {
  "1-1": { level: 1, boxes: 0 },
  "1-2": { level: 3, boxes: 10 },
  "2-1": { level: 8, boxes: 50 },
  "2-2": { level: 10, boxes: 80 },
  "3-1": { level: 11, boxes: 110 },
  "3-2": { level: 13, boxes: 150 },
  "3-3": { level: 14, boxes: 200 },
};

export function equip(player: PlayerData_Kelm, _place: Required<Place>, { level }: Strength): void {
  player.lv = level;
}
