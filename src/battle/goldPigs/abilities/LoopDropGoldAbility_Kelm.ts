import { IAbility } from "../../abilities/IAbility";
import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { LoopDropGoldEffect_Kelm } from "./LoopDropGoldEffect_Kelm";

/** A rich pig cannot hold everything that it has swallowed. */
export class LoopDropGoldAbility_Kelm extends IAbility {
  override activate(): void {
    const row = this.gasCom.node.getComponent(BaseEnemy_Kelm)?.enemyData;
    if (row) this.gasCom.addEffect(LoopDropGoldEffect_Kelm, 1, row.exp);
  }

  override deactivate(): void {
    this.gasCom.removeEffect(LoopDropGoldEffect_Kelm);
  }

  override reset(): void {
    this.deactivate();
  }
}
