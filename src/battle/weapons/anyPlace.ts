import type { Vec2 } from "#engine";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";

/** Where a shot goes that has nobody to aim at. */
export function anyPlace(): Vec2 {
  return { x: RandomUtils.getRandomInt(-400, 400), y: RandomUtils.getRandomInt(-700, 600) };
}

export function aroundHero(): Vec2 {
  const { x, y } = anyPlace();
  const { PlayerNode: hero } = GamingData_Kelm;
  return { x: hero.x + x, y: hero.y + y };
}
