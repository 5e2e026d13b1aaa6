import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { IGASComponent } from "./IGASComponent";

/** What the hero, an enemy or a door can do and suffers; whoever leaves the field has nothing left of it. */
export class GAS_Component_TF2_Kelm_MorePlay extends IGASComponent {
  override lateUpdate(dt: number): void {
    if (!Data.isGamePause) super.lateUpdate(dt * Data.gameSpeed);
  }

  override onDisable(): void {
    this.clearAbility();
    this.clearEffect();
  }
}
