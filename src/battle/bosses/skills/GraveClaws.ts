import { DEGREES, type Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { StrikeSeries } from "./StrikeSeries";

const ROWS = 3;
/** The first of a row, from where he stands. */
const FIRST = 280;

/** Claws break out of the ground, in rows that run away from him; the middle one at the hero. */
export class GraveClaws extends StrikeSeries {
  private aim = 0;

  protected get interval(): number {
    return this.weaponData.arg_2;
  }

  protected override placeOf(index: number): Vec2 {
    const { x, y } = this.node;
    if (index === 0) this.aim = Math.atan2(Data.PlayerNode.y - y, Data.PlayerNode.x - x);
    const angle = this.aim + (((index % ROWS) - 1) * this.weaponData.arg_3) / DEGREES;
    const far = FIRST + Math.floor(index / ROWS) * this.weaponData.arg_1;
    return { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far };
  }
}

registerEnemySkill(134, GraveClaws);
