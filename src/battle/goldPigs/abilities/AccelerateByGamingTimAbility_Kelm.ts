import { IAbility } from "../../abilities/IAbility";
import { AccelerateByGamingTimeEffect_Kelm } from "./AccelerateByGamingTimeEffect_Kelm";

/** Share of its speed that a pig gains, every so many seconds, and how much it can gain. */
const STEP = 0.2;
const INTERVAL = 5;
const MOST = 2;

/** The longer a pig lives, the faster it runs. */
export class AccelerateByGamingTimAbility_Kelm extends IAbility {
  override activate(): void {
    this.gasCom.addEffect(AccelerateByGamingTimeEffect_Kelm, STEP, INTERVAL, MOST);
  }

  override deactivate(): void {
    this.gasCom.removeEffect(AccelerateByGamingTimeEffect_Kelm);
  }

  override reset(): void {
    this.deactivate();
  }
}
