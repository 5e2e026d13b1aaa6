import { DEGREES } from "#engine";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { Rush } from "../../enemies/skills/Rush";
import { BaseBossSkill3_Kelm } from "../BaseBossSkill3_Kelm";

/** The steps in which he aims, holds his breath, and runs. */
const [AIM, HOLD, RUN] = [0, 1, 2];

/** Aims, holds his breath, and is there: head first, even up and down. */
export class BossSkill3_Charge_Kelm extends BaseBossSkill3_Kelm {
  private rush: Rush | null = null;

  protected override onInitWeapon(): void {
    this.rush ??= new Rush(this.enemyTs);
    super.onInitWeapon();
  }

  /** Whoever falls in mid-run falls on his feet. */
  override onRecovery(): void {
    super.onRecovery();
    this.rush?.hideRoute();
    this.lean(0);
  }

  protected override reaches(distSqr: number): boolean {
    return distSqr <= this.way ** 2;
  }

  protected onFire(): void {
    this.rush?.announce(this.way);
    this.rush?.aim();
  }

  protected override onStep(index: number): void {
    if (index === RUN) this.rush?.hideRoute();
    else if (index > RUN) this.lean(0);
  }

  protected override onStateLogic(index: number, dt: number, progress: number): void {
    const { rush } = this;
    if (index === AIM) rush?.aim();
    else rush?.lock();
    if (index < RUN) rush?.fill(this.announced(index, progress));
    if (index !== RUN || !rush) return;
    rush.run(dt, this.weaponData.arg_1, this.blow);
    const { x, y } = rush.direction;
    this.lean(Math.atan2(y, Math.abs(x)));
  }

  private get way(): number {
    return this.weaponData.arg_1 * this.getAniDurationByAniIndexs(RUN);
  }

  private announced(index: number, progress: number): number {
    const [aim, hold] = [this.getAniDurationByAniIndexs(AIM), this.getAniDurationByAniIndexs(HOLD)];
    return (index === AIM ? progress * aim : aim + progress * hold) / (aim + hold);
  }

  /** Turns him round the middle of his body, by so much up from the ground. */
  private lean(radians: number): void {
    const { actNode, node, circleColliderPosOffsetY } = this.enemyTs;
    const middle = circleColliderPosOffsetY / node.scale;
    actNode.angle = radians * DEGREES;
    actNode.setPosition(middle * Math.sin(radians), middle * (1 - Math.cos(radians)));
  }
}

registerEnemySkill(119, BossSkill3_Charge_Kelm);
