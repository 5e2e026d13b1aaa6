import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { takeBullet } from "../../enemies/bullets/EnemyBullet";
import { EnemyBullet_DefenFloat_Kelv } from "../../enemies/bullets/EnemyBullet_DefenFloat_Kelv";
import { Volley } from "../../enemies/bullets/Volley";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** Calls up guards that circle him, and fly at the hero one by one. While one of them is left, he needs no others. */
export class BossSkill4_RangeAttack5_Kelm extends BaseBossSkill4_Kelm {
  private readonly guards = new Volley();

  protected onAim(): boolean {
    return !this.guards.isOut;
  }

  protected onStateLogic(state: State): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state === State.Start && this.announced === 0) this.call();
  }

  private call(): void {
    const { bulletKeyPath: key, guards } = this;
    const ring = takeBullet(key, Data.enemyBulletNode_middle, this.node);
    guards.clear();
    if (!ring) return;
    guards.add(ring);
    ring.getComponent(EnemyBullet_DefenFloat_Kelv)?.onInit(this.node, key, this.weaponData.arg_1, this.shot);
  }
}

registerEnemySkill(132, BossSkill4_RangeAttack5_Kelm);
