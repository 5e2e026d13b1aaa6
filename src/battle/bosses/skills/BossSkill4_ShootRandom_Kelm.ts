import type { Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { sendAdrift } from "../../enemies/bullets/EnemyBullet_RangeFloat_Kelm";
import { RIGHT } from "../../enemies/bullets/GroundMark";
import { StrikeSeries } from "./StrikeSeries";

/** Blows rain down all around the hero. */
export class BossSkill4_ShootRandom_Kelm extends StrikeSeries {
  protected get interval(): number {
    return this.weaponData.arg_2;
  }

  protected placeOf(): Vec2 {
    const { x, y } = Data.PlayerNode;
    const angle = RandomUtils.getRandomRadians();
    const far = Math.random() * this.weaponData.arg_1;
    return { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far };
  }

  protected override strike(at: Vec2): void {
    sendAdrift(this.bulletKeyPath, at, RIGHT, this.shot);
  }
}

registerEnemySkill(129, BossSkill4_ShootRandom_Kelm);
