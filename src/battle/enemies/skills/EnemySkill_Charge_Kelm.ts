import { DEGREES, type Node, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Config } from "../../../data/Config_Gaming_Kelm";
import { EnemyAniState } from "../../../data/Enums_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { BaseEnemySkill_Kelm } from "../BaseEnemySkill_Kelm";
import { GroundMark } from "../bullets/GroundMark";

/** In their order. */
enum State {
  Approach,
  Aim,
  Hold,
  Charge,
  Brake,
  Cooldown,
}

const PAUSE = 1;
const BRAKE = 0.1;
/** The way that he shows is so much wider than he is. */
const MARGIN = 20;

/** Aims, waits for a moment, and rushes along the way that he has shown. */
export class EnemySkill_Charge_Kelm extends BaseEnemySkill_Kelm {
  /** Seconds for which the way still follows the hero. */
  protected readonly aimTime: number = 1;
  private state = State.Approach;
  private timer = PAUSE;
  private runDistanceSqr = 0;
  private runRouteNode: Node | null = null;
  private mark: GroundMark | null = null;
  private readonly runDir: Vec2 = { x: 1, y: 0 };

  protected onInitWeapon(): void {
    this.onResetData();
  }

  onResetData(): void {
    this.state = State.Approach;
    this.timer = PAUSE;
    this.runDistanceSqr = this.way ** 2;
  }

  /** Stunned, he goes on later with what he was doing. */
  onUpdate(dt: number, isActive: boolean, distSqr: number): void {
    if (isActive && !this.enemyTs.movementTs?.getStopMoveState()) this.onRunLogic(dt, distSqr);
  }

  override onRecovery(): void {
    this.onRecoveryRunRoute();
  }

  private onRunLogic(dt: number, distSqr: number): void {
    this.timer -= dt;
    const { enemyTs: enemy, state } = this;
    const isOver = this.timer < 0;
    enemy.onSetMovementState(state === State.Approach || state === State.Cooldown);
    if (state === State.Aim) this.aim();
    if (state === State.Charge) enemy.movementTs?.onRun(dt, this.runDir, Config.ChargeSpeed);
    if (state === State.Brake) enemy.movementTs?.onRun(dt, this.runDir, 0);
    if (state < State.Charge) this.fillRoute();
    if (!isOver || (state === State.Approach && distSqr > this.runDistanceSqr)) return;
    if (state === State.Cooldown) enemy.onChangeUsingSkill();
    else this.onChangeRunState(state + 1);
  }

  private onChangeRunState(state: State): void {
    const { arg_1: hold, arg_2: run } = this.weaponData;
    this.state = state;
    this.timer = [PAUSE, this.aimTime, hold, run, BRAKE, this.fireCoolDownTime][state] as number;
    if (state === State.Aim) void this.showRoute();
    if (state === State.Charge) this.enemyTs.onChangeAni(EnemyAniState.Run, true);
    if (state !== State.Cooldown) return;
    this.enemyTs.onChangeAni(EnemyAniState.Walk, true);
    this.onRecoveryRunRoute();
  }

  /** How far he runs. */
  private get way(): number {
    return Config.ChargeSpeed * this.weaponData.arg_2;
  }

  private aim(): void {
    const { runDir, node } = this;
    const { x, y } = Data.PlayerNode;
    const length = Math.hypot(x - node.x, y - node.y) || 1;
    runDir.x = (x - node.x) / length;
    runDir.y = (y - node.y) / length;
    this.turnRoute();
  }

  // ---- the way that he shows ----

  private async showRoute(): Promise<void> {
    const route = await EffectMag_Kelm.ins.getRunRoute();
    if (!route) return;
    const { x, y } = this.node;
    const { circleColliderPosOffsetY: middle, circoleColliderRadius: radius } = this.enemyTs;
    this.runRouteNode = route;
    if (!this.isEquipped || this.state === State.Approach || this.state === State.Cooldown) {
      this.onRecoveryRunRoute();
      return;
    }
    route.setPosition(x, y + middle);
    this.turnRoute();
    this.mark = route.find("sprite")?.getComponent(GroundMark) ?? null;
    this.mark?.stretch(this.way, 2 * radius + MARGIN);
    this.fillRoute();
  }

  private turnRoute(): void {
    if (this.runRouteNode) this.runRouteNode.angle = Math.atan2(this.runDir.y, this.runDir.x) * DEGREES;
  }

  /** Full when he starts. */
  private fillRoute(): void {
    if (!this.mark) return;
    const hold = this.weaponData.arg_1;
    const left = this.state === State.Aim ? this.timer + hold : this.timer;
    this.mark.progress = 1 - left / (this.aimTime + hold);
  }

  private onRecoveryRunRoute(): void {
    if (this.runRouteNode) NodePoolManager.getInstance().recoveryNode(Asset.APK_EF_RunRoute, this.runRouteNode);
    this.runRouteNode = null;
    this.mark = null;
  }
}

registerEnemySkill(6, EnemySkill_Charge_Kelm);
