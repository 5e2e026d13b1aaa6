import type { Vec2 } from "#engine";
import { Config_Gaming_Kelm } from "../../../data/Config_Gaming_Kelm";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { StopBuff } from "./StopBuff";

/** Seconds, after which he slides on for as long while he already walks again. */
const forceDuration = 0.1;

const place: Vec2 = { x: 0, y: 0 };

/** Is pushed away from a place. */
export class EnemyBuff_Force_1_Kelm extends StopBuff {
  readonly buffId = undefined;
  readonly efNodeKey = undefined;
  private readonly forceDir: Vec2 = { x: 0, y: 0 };

  /** Its only argument is the place where the push comes from. */
  override onInit(enemy: BaseEnemy_Kelm, args: readonly unknown[]): void {
    const from = args[0] as Vec2;
    const x = enemy.node.x - from.x;
    const y = enemy.node.y - from.y;
    const length = Math.hypot(x, y) || 1;
    this.forceDir.x = x / length;
    this.forceDir.y = y / length;
    super.onInit(enemy, [forceDuration, forceDuration]);
  }

  protected override onBuffUpdate(dt: number): void {
    const { movementTs, node } = this.baseEnemyTs;
    const share = Math.max(0, Math.min(1, 1 - this.timer / forceDuration));
    const way = Config_Gaming_Kelm.EnemyBuff_Force_Scale_1 * dt * share ** 3;
    place.x = node.x + this.forceDir.x * way;
    place.y = node.y + this.forceDir.y * way;
    movementTs?.onResetPos(place);
  }
}
