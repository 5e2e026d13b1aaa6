import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { IAbility } from "../../abilities/IAbility";

/** Answers to every hit, also to one that does no harm and to the last one. */
export abstract class HitAbility extends IAbility {
  protected abstract onHit(): void;

  override activate(): void {
    this.gasCom.node.on(Config.e_OnEnemyAttacked, this.onHit, this);
  }

  override deactivate(): void {
    this.gasCom.node.off(Config.e_OnEnemyAttacked, this.onHit, this);
  }

  override reset(): void {
    this.deactivate();
  }
}
