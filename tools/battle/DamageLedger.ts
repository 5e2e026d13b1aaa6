import type { Node } from "#engine";
import { BaseEnemy_Kelm } from "../../src/battle/enemies/BaseEnemy_Kelm";
import { BasePlayerWeapon_Kelm } from "../../src/battle/weapons/BasePlayerWeapon_Kelm";

const { onAttackEnemy } = BasePlayerWeapon_Kelm.prototype;

/** Writes down what every weapon takes from the enemies' health, as long as it is open. */
export class DamageLedger {
  readonly damage: Record<number, number> = {};

  constructor() {
    const { damage } = this;
    BasePlayerWeapon_Kelm.prototype.onAttackEnemy = function (enemy: Node): void {
      const body = enemy.getComponent(BaseEnemy_Kelm);
      const before = body?.currHp ?? 0;
      onAttackEnemy.call(this, enemy);
      const lost = before - Math.max(0, body?.currHp ?? 0);
      damage[this.skillId] = (damage[this.skillId] ?? 0) + lost;
    };
  }

  close(): void {
    BasePlayerWeapon_Kelm.prototype.onAttackEnemy = onAttackEnemy;
  }
}
