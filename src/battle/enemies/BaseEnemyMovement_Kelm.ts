import type { Node, Vec2 } from "#engine";
import type { Poolable } from "../../framework/pools/ObjectPoolManager";
import type { BaseEnemy_Kelm } from "./BaseEnemy_Kelm";

/** Moves an enemy: straight at the hero, unless a subclass knows better. */
export class BaseEnemyMovement_Kelm implements Poolable {
  /** Skills switch it off to hold the enemy in place. */
  enabled = false;
  /** Above 0 the enemy is stopped, and its figure with it. */
  stopMoveState = 0;
  declare node: Node;
  declare baseEnemyTs: BaseEnemy_Kelm;
  private _moveSpeedRatio = 1;

  /** Factor on the speed; the figure's clips follow it. */
  get moveSpeedRatio(): number {
    return this._moveSpeedRatio;
  }
  set moveSpeedRatio(value: number) {
    this._moveSpeedRatio = value;
    this.baseEnemyTs.setAnimationSpeed(value);
  }

  onInit(node: Node, enemy: BaseEnemy_Kelm): void {
    this.node = node;
    this.baseEnemyTs = enemy;
    this.enabled = true;
    this.moveSpeedRatio = 1;
    this.stopMoveState = 0;
  }

  onRemove(): void {
    this.enabled = false;
  }

  /** The direction points at the hero; thrown back, the enemy moves with a negative speed. */
  onUpdate(_dt: number, _direction: Vec2, _speed: number, _isOnKnockback: boolean): void {}

  setMovementState(enabled: boolean): void {
    this.enabled = enabled;
  }

  changeStopMoveState(delta: 1 | -1): void {
    this.stopMoveState += delta;
    if (this.stopMoveState > 0) this.baseEnemyTs.onPauseAni();
    else this.baseEnemyTs.onResumeAni();
  }

  getStopMoveState(): boolean {
    return this.stopMoveState > 0;
  }

  /** A charge: whoever charges has switched the usual movement off. */
  onRun(_dt: number, _direction: Vec2, _speed: number): void {}

  onResetPos(at: Vec2): void {
    this.node.setPosition(at.x, at.y);
  }

  reset(): void {
    this.enabled = false;
  }
}
