import { DEGREES, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EmittingZone } from "./EmittingZone";
import { takeBullet } from "./EnemyBullet";
import { EnemyBullet_RangeAttack2_Obj_Kelm } from "./EnemyBullet_RangeAttack2_Obj_Kelm";

/** How far from its edge the slashes begin and end. */
const MARGIN = 50;
/** Radians by which a slash may miss the middle, to each side. */
const ASTRAY = 0.75;

const middle: Vec2 = { x: 0, y: 0 };

/** A circle that is cut from edge to edge, again and again. */
export class EnemyBullet_RangeAttack2_Circle_Kelm extends EmittingZone {
  protected readonly interval = 0.035;

  onInit(power: number, waitTime: number, key: string): void {
    this.open(power, waitTime, key);
  }

  protected bringForth(): void {
    const { node, bulletKey, power } = this;
    const radius = node.width / 2 - MARGIN;
    const start = RandomUtils.getRandomRadians();
    const astray = ASTRAY * (2 * Math.random() - 1);
    const way = start + Math.PI + astray;
    const half = radius * Math.cos(astray);
    middle.x = node.x + Math.cos(start) * radius + Math.cos(way) * half;
    middle.y = node.y + Math.sin(start) * radius + Math.sin(way) * half;
    const slash = takeBullet(bulletKey, Data.enemyBulletNode_middle, middle);
    if (!slash) return;
    slash.angle = way * DEGREES;
    slash.getComponent(EnemyBullet_RangeAttack2_Obj_Kelm)?.onInit(power, (2 * half) / slash.scaleX, bulletKey);
  }
}
