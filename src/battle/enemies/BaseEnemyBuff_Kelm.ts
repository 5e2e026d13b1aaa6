import type { Node } from "#engine";
import type { Poolable } from "../../framework/pools/ObjectPoolManager";
import type { BaseEnemy_Kelm } from "./BaseEnemy_Kelm";

/** Seconds that it lasts, seconds until the next one of its kind, and what else the class wants to know. */
export type BuffArgs = readonly [duration: number, cooldown: number, ...rest: unknown[]];

/** Something that happens to one enemy for a while. Until its cooldown is over, he gets no other of its kind. */
export abstract class BaseEnemyBuff_Kelm implements Poolable {
  /** Its effect lasts. */
  isAlive = false;
  timer = 0;
  cooldownTime = 3;
  efNode: Node | null = null;
  declare baseEnemyTs: BaseEnemy_Kelm;

  /** Tells the kinds apart; those without one never exclude each other. */
  abstract readonly buffId: number | undefined;
  /** Prefab of its mark on the enemy, and key of its pool. */
  abstract readonly efNodeKey: string | undefined;

  onInit(_enemy: BaseEnemy_Kelm, _args: BuffArgs): void {}

  /** True when it can go. */
  onUpdate(_dt: number): boolean {
    return true;
  }

  onRecovery(): void {}

  reset(): void {
    this.timer = 0;
  }

  protected onBuffStart(): void {}
  protected onBuffUpdate(_dt: number): void {}
  protected onBuffEnd(): void {}
  /** Puts the mark in its place. */
  protected onInitEffectNode(): void {}
}
