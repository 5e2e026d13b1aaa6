import { DEGREES, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";

/** Turns the enemy's face to the hero. */
export function lookAtHero({ node, scaleXNode }: BaseEnemy_Kelm): void {
  scaleXNode.scaleX = Data.PlayerNode.x >= node.x ? 1 : -1;
}

/** The direction from a place to the hero, written into a vector that is there already. */
export function aimAtHero({ x, y }: Readonly<Vec2>, direction: Vec2): void {
  const { PlayerNode: hero } = Data;
  const length = Math.hypot(hero.x - x, hero.y - y) || 1;
  direction.x = (hero.x - x) / length;
  direction.y = (hero.y - y) / length;
}

/** Where the enemy's bullets leave him: a point of his figure, or else the middle of his body. */
export function firePointOf({ node, actNode }: BaseEnemy_Kelm): Vec2 {
  const { x, y } = actNode.find("firePoint_range") ?? { x: 0, y: node.height / 2 };
  const point = actNode.toWorld(x, y);
  return Data.enemyBulletNode_middle.toLocal(point.x, point.y, point);
}

/** Shoots in so many directions, some degrees apart, the middle one of which leads to the hero's body. */
export function fanAtHero(
  from: Readonly<Vec2>,
  count: number,
  degrees: number,
  shoot: (direction: Vec2) => void,
): void {
  const { x, y } = Data.playerCircleColliderPos;
  const middle = Math.atan2(y - from.y, x - from.x);
  for (let k = 0; k < count; k++) {
    const angle = middle + ((k - (count - 1) / 2) * degrees) / DEGREES;
    shoot({ x: Math.cos(angle), y: Math.sin(angle) });
  }
}
