import type { Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { LOWEST } from "../../arena/depth/ZIndexUtils_Kelm";
import { EnemyBullet_ThrowObj_Kelm } from "../bullets/EnemyBullet_ThrowObj_Kelm";
import { firePointOf } from "./aim";
import { BLOW, RangedSkill, Step } from "./RangedSkill";

/** Above other marks on the ground, and below everybody. */
const LOW = LOWEST + 2000;
/** Seconds until he looks again how far the hero is. */
const LOOK = 0.1;
/** He throws as far as so many things side by side. */
const REACH = 6;
const SHORTEST_FLIGHT = 0.5;

/** Throws things in a high arc at the hero, and around him. */
export class EnemySkill_ThrowObj_Kelm extends RangedSkill {
  protected override rangeSqr = 200 ** 2;
  private width = 0;

  onFire(): void {
    this.enter(Step.FollowThrough, (1 - BLOW) * this.clipTime);
    const from = firePointOf(this.enemyTs);
    this.throwAt(from, Data.PlayerNode);
    for (let k = 1; k < this.bulletCount; k++) this.throwAt(from, this.besideHero());
  }

  protected override onInitWeapon(): void {
    this.bulletScale = Math.max(0.1, this.weaponData.arg_1) * this.node.scale;
    super.onInitWeapon();
  }

  protected override onMeasured(width: number): void {
    this.width = width;
    this.rangeSqr = (width * REACH) ** 2;
    this.enter(Step.Approach, 0);
  }

  protected override approach(distSqr: number): void {
    if (!this.isTimeUp) return;
    const isNear = distSqr < this.rangeSqr;
    this.enemyTs.onSetMovementState(!isNear);
    if (isNear) this.windUp();
    else this.timer = LOOK;
  }

  private throwAt(from: Readonly<Vec2>, to: Readonly<Vec2>): void {
    const thing = this.launch(EnemyBullet_ThrowObj_Kelm, Data.GameObjNode, to);
    if (!thing) return;
    thing.node.zIndex = LOW;
    const flight = Math.max(SHORTEST_FLIGHT, this.weaponData.arg_2);
    thing.onInit(this.enemyTs.damagePoint_range, this.bulletPrefabPath, from, flight);
  }

  private besideHero(): Vec2 {
    const { x, y } = Data.PlayerNode;
    const angle = RandomUtils.getRandomRadians();
    const distance = this.width * (1 + Math.random());
    return { x: x + Math.cos(angle) * distance, y: y + Math.sin(angle) * distance };
  }
}

registerEnemySkill(10, EnemySkill_ThrowObj_Kelm);
