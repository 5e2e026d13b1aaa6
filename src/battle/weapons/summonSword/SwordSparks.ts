import { Particles } from "#engine";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";

/** The giant sword strews them while it fights, but none in a pause, though its combo goes on; those that fly fade. */
export class SwordSparks extends Particles {
  protected override send(): void {
    if (!GamingData_Kelm.isGamePause) super.send();
  }
}
