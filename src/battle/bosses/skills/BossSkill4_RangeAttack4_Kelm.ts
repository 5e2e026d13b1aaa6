import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { takeBullet } from "../../enemies/bullets/EnemyBullet";
import { EnemyBullet_RangeAttack3_Kelm } from "../../enemies/bullets/EnemyBullet_RangeAttack3_Kelm";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** Blows fall thick and fast on the ground around him, for as long as he keeps it up. */
export class BossSkill4_RangeAttack4_Kelm extends BaseBossSkill4_Kelm {
  private zone: EnemyBullet_RangeAttack3_Kelm | null = null;

  override onRecovery(): void {
    super.onRecovery();
    this.close();
  }

  protected onAim(): boolean {
    return true;
  }

  protected onStateLogic(state: State): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state === State.End) this.close();
    if (state === State.Start && this.announced === 0) this.open();
  }

  private open(): void {
    const { bulletKeyPath: key, shot, secondsToBlow, weaponData } = this;
    const node = takeBullet(key, Data.enemyBulletNode_middle, this.node);
    this.zone = node?.getComponent(EnemyBullet_RangeAttack3_Kelm) ?? null;
    this.zone?.onInit(shot, secondsToBlow, weaponData.arg_1, key);
  }

  private close(): void {
    this.zone?.onRecovery();
    this.zone = null;
  }
}

registerEnemySkill(130, BossSkill4_RangeAttack4_Kelm);
