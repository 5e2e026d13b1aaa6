import type { Vec2 } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { aimAtHero } from "../../enemies/skills/aim";
import { RunRoute } from "../../enemies/skills/RunRoute";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** Seconds after a rush in which his touch does not hurt yet. */
const AFTER = 0.3;

/** Aims, and rushes along the way that he shows; as often as his table says. */
export class BossSkill4_Charge_Kelm extends BaseBossSkill4_Kelm {
  private route: RunRoute | null = null;
  private readonly runDir: Vec2 = { x: 1, y: 0 };
  /** Each rush runs the hero over once. */
  private hasHit = false;

  protected override onInitWeapon(): void {
    this.route ??= new RunRoute(this.enemyTs);
    super.onInitWeapon();
  }

  override onRecovery(): void {
    super.onRecovery();
    this.route?.remove();
  }

  /** How far the first rush takes him. */
  private get way(): number {
    return this.weaponData.arg_1 * this.getAniDurationByState(State.Release);
  }

  protected onAim(_dt: number, distSqr: number): boolean {
    return distSqr <= this.way ** 2;
  }

  protected onStateLogic(state: State, dt: number): void {
    const { enemyTs: enemy, runDir, route } = this;
    enemy.onSetMovementState(state === State.End);
    if (state === State.Start) {
      this.aim();
    } else if (state === State.Release) {
      if (enemy.movementTs?.onRun(dt, runDir, this.weaponData.arg_1)) this.runOver();
      else this.bump();
    } else {
      route?.remove();
    }
  }

  private aim(): void {
    const { route, runDir } = this;
    if (this.announced === 0) {
      void route?.show(this.way);
      this.hasHit = false;
    }
    route?.fill(this.announced);
    if (this.step?.isLocked) return;
    aimAtHero(this.node, runDir);
    route?.turn(runDir);
  }

  /** It takes the place of his touch. */
  private runOver(): void {
    this.enemyTs.attackTimer = AFTER;
    if (this.hasHit || !this.enemyTs.isCanAttackPlayer) return;
    this.hasHit = true;
    Data.onAttackPlayer(true, this.blow, false);
  }
}

registerEnemySkill(120, BossSkill4_Charge_Kelm);
