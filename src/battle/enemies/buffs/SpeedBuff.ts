import { BaseEnemyBuff_Kelm } from "../BaseEnemyBuff_Kelm";

/** Changes how fast somebody walks. Several at once multiply, in whatever order they end. */
export abstract class SpeedBuff extends BaseEnemyBuff_Kelm {
  protected abstract readonly factor: number;

  protected override onBuffStart(): void {
    this.multiply(this.factor);
  }
  protected override onBuffEnd(): void {
    this.multiply(1 / this.factor);
  }

  private multiply(factor: number): void {
    const { movementTs } = this.baseEnemyTs;
    if (movementTs) movementTs.moveSpeedRatio *= factor;
  }
}
