import { EnemyAniState as Ani } from "../../../data/Enums_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { EnemyBullet_RangeAttack2_Circle_Kelm } from "../../enemies/bullets/EnemyBullet_RangeAttack2_Circle_Kelm";
import { layBullet } from "../../enemies/bullets/GroundMark";
import { BaseBossSkill2_Kelm } from "../BaseBossSkill2_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";
import { release, start } from "../steps";

const HEIGHT = 50;

/** Cuts everything around him to pieces, for as long as he stands there. */
export class BossSkill2_RangeAttack2_Kelm extends BaseBossSkill2_Kelm {
  protected override readonly defaultAniData = [
    start(Ani.Walk, 1, { isLoop: true }),
    release(Ani.Skill_SF, 1),
    release(Ani.Skill_SF, 4.5, { isLoop: true }),
  ];
  private circle: EnemyBullet_RangeAttack2_Circle_Kelm | null = null;

  override onRecovery(): void {
    this.circle?.onRecovery();
    this.circle = null;
  }

  protected onStateLogic(state: State): void {
    if (this.announced === 0 && state === State.Start) this.lay();
    // he lowers his sword
    if (state === State.End) this.onRecovery();
  }

  private lay(): void {
    const { bulletPrefabPath: key, node } = this;
    const circle = layBullet(key, { x: node.x, y: node.y + HEIGHT });
    this.circle = circle?.getComponent(EnemyBullet_RangeAttack2_Circle_Kelm) ?? null;
    this.circle?.onInit(this.blow, this.secondsToBlow, key);
  }
}

registerEnemySkill(105, BossSkill2_RangeAttack2_Kelm);
