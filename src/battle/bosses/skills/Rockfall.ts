import type { Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { StrikeSeries } from "./StrikeSeries";

/** Shakes rocks from the sky: every second one falls on the hero, the others around him. */
export class Rockfall extends StrikeSeries {
  protected get interval(): number {
    return this.weaponData.arg_2;
  }

  protected placeOf(index: number): Vec2 {
    const { x, y } = Data.PlayerNode;
    if (index % 2 === 0) return { x, y };
    const angle = RandomUtils.getRandomRadians();
    const far = this.weaponData.arg_1 * (0.6 + 0.4 * Math.random());
    return { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far };
  }
}

registerEnemySkill(133, Rockfall);
