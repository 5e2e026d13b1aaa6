import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** Whether something lies over the hero: so near to his middle, and not higher than this above his feet. */
export function hidesHero({ x, y }: Readonly<Vec2>, reach: number, height: number): boolean {
  const { PlayerNode: hero } = Data;
  return Math.abs(x - hero.x) < reach && y > hero.y && y < hero.y + height;
}
