import type { Skeleton } from "#engine";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { PlayerShot } from "./PlayerShot";

/** A shot that is a moving figure. In a pause it holds still. */
export abstract class FigureShot extends PlayerShot {
  spine!: Skeleton;

  override update(dt: number): void {
    this.spine.isPaused = GamingData_Kelm.isGamePause;
    super.update(dt);
  }
}
