import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { sendAdrift } from "../../enemies/bullets/EnemyBullet_RangeFloat_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";
import { BossSkill4_Charge_Kelm } from "./BossSkill4_Charge_Kelm";

/** Rushes, and sets fire to the ground behind him. */
export class BossSkill4_Charge1_Kelm extends BossSkill4_Charge_Kelm {
  private shed = 0;
  private seconds = 0;

  protected override onStateLogic(state: State, dt: number): void {
    super.onStateLogic(state, dt);
    if (state === State.Start) this.shed = this.seconds = 0;
    if (state === State.Release) this.leaveBehind(dt);
  }

  private leaveBehind(dt: number): void {
    const { bulletCount } = this;
    const { arg_2: smallest, arg_3: largest } = this.weaponData;
    this.seconds += dt;
    const interval = this.getAniDurationByState(State.Release) / bulletCount;
    if (this.shed === bulletCount || this.seconds < this.shed * interval) return;
    this.shed++;
    const angle = RandomUtils.getRandomRadians();
    const direction = { x: Math.cos(angle), y: Math.sin(angle) };
    const size = smallest + Math.random() * (largest - smallest);
    sendAdrift(this.bulletKeyPath, this.node, direction, this.shot, size);
  }
}

registerEnemySkill(127, BossSkill4_Charge1_Kelm);
