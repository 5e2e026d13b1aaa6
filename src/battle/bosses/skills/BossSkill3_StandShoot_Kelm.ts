import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { firePointOf } from "../../enemies/skills/aim";
import { BaseBossSkill3_Kelm } from "../BaseBossSkill3_Kelm";
import { ReturningThrow } from "./ReturningThrow";

const WIDTH = 1024;
/** The steps in which he shows the way, and in which his weapon is gone. */
const [SHOW, THROW] = [0, 2];

/** Throws his moon-blade along a way as broad as a road, and waits for it. */
export class BossSkill3_StandShoot_Kelm extends BaseBossSkill3_Kelm {
  private readonly weapon = new ReturningThrow();

  override onRecovery(): void {
    super.onRecovery();
    this.weapon.hide();
  }

  protected onFire(): void {
    const { node } = this;
    const { x } = firePointOf(this.enemyTs);
    this.weapon.show({ x, y: node.y }, node, this.flight * this.weaponData.arg_1, WIDTH);
  }

  protected override onStateLogic(index: number, _dt: number, progress: number): void {
    if (index === SHOW) this.weapon.fill(progress);
  }

  protected override onStep(index: number): void {
    if (index === THROW) this.weapon.launch(this.bulletPrefabPath, this.blow, this.flight);
  }

  /** Seconds, each way. */
  private get flight(): number {
    return this.getAniDurationByAniIndexs(THROW) / 2;
  }
}

registerEnemySkill(118, BossSkill3_StandShoot_Kelm);
