import type { Node, Vec2 } from "#engine";
import { throwBack } from "../ailments";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { StraightShot } from "../StraightShot";

const LIFE = 5;

/** Nobody stops it: it throws all aside whom it meets, and flies on. */
export abstract class ForcefulShot extends StraightShot {
  moveSpeed = 1000;

  onInit(moveSpeed: number, direction: Vec2, weapon: BasePlayerWeapon_Kelm): void {
    this.moveSpeed = moveSpeed;
    this.begin(weapon, direction, LIFE);
    this.durCount = Number.POSITIVE_INFINITY;
  }

  protected override onHit(enemy: Node): void {
    super.onHit(enemy);
    throwBack(enemy, this.node);
  }
}
