import { BaseEnemyBuff_Kelm } from "../BaseEnemyBuff_Kelm";

/** Stops somebody; he goes on when nothing holds him any more. */
export abstract class StopBuff extends BaseEnemyBuff_Kelm {
  protected override onBuffStart(): void {
    this.baseEnemyTs.movementTs?.changeStopMoveState(1);
  }
  protected override onBuffEnd(): void {
    this.baseEnemyTs.movementTs?.changeStopMoveState(-1);
  }
}
