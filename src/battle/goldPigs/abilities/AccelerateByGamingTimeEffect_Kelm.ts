import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { RhythmicEffect } from "./RhythmicEffect";

/** A pig gets faster and faster. */
export class AccelerateByGamingTimeEffect_Kelm extends RhythmicEffect<[step: number, interval: number, most: number]> {
  /** Added at every beat, up to a limit if there is one. */
  moveSpeedRatio = 0;
  maxSpeed = 0;
  /** What has been added. */
  curRatio = 0;

  override immediately(step: number, interval: number, most: number): void {
    this.begin(interval);
    this.moveSpeedRatio = step;
    this.maxSpeed = most;
    this.curRatio = 0;
  }

  protected override onBeat(): void {
    const faster = this.curRatio + this.moveSpeedRatio;
    this.change(this.maxSpeed > 0 ? Math.min(faster, this.maxSpeed) : faster);
  }

  override reset(): void {
    this.change(0);
    super.reset();
  }

  /** The dead don't move. */
  private change(ratio: number): void {
    const movement = this.gasCom.node.getComponent(BaseEnemy_Kelm)?.movementTs;
    if (movement) movement.moveSpeedRatio += ratio - this.curRatio;
    this.curRatio = ratio;
  }
}
