import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { DropGoldEffect_Kelm } from "./DropGoldEffect_Kelm";
import { HitAbility } from "./HitAbility";

/** Every hit costs a rich pig some of its coins. */
export class HurtLostGoldAbility_Kelm extends HitAbility {
  protected override onHit(): void {
    const row = this.gasCom.node.getComponent(BaseEnemy_Kelm)?.enemyData;
    if (row) this.gasCom.addEffect(DropGoldEffect_Kelm, row.exp);
  }
}
