import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { takeBullet } from "../../enemies/bullets/EnemyBullet";
import { GroundStrike } from "../../enemies/bullets/GroundStrike";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** One blow after the other, each on a marked place. */
export abstract class StrikeSeries extends BaseBossSkill4_Kelm {
  private struck = 0;
  private seconds = 0;

  /** Seconds from one to the next. */
  protected abstract readonly interval: number;
  protected abstract placeOf(index: number): Vec2;

  protected onAim(): boolean {
    this.struck = 0;
    this.seconds = 0;
    return true;
  }

  protected onStateLogic(state: State, dt: number): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state !== State.Release) return;
    this.seconds += dt;
    for (; this.struck < this.bulletCount && this.seconds >= this.struck * this.interval; this.struck++) {
      this.strike(this.placeOf(this.struck));
    }
  }

  protected strike(at: Vec2): void {
    const { bulletKeyPath: key } = this;
    takeBullet(key, Data.GameObjNode, at)?.getComponent(GroundStrike)?.onInit(this.shot, key);
  }
}
