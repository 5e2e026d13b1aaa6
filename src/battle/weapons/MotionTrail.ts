import { Trail } from "#engine";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";

/** The ribbon behind a bullet; in a pause it stays where it was drawn. */
export class MotionTrail extends Trail {
  override get isFrozen(): boolean {
    return GamingData_Kelm.isGamePause;
  }
}
