import { EnemyAniState } from "../../../data/Enums_Kelm";
import type { SwordArt } from "../BaseBossSkill_FQY_Kelm";
import { SkilledBoss } from "../SkilledBoss";
import { BossSkill_FQY_BecomeSword_Kelm } from "../skills/BossSkill_FQY_BecomeSword_Kelm";

const WALK = "walk";

/** What the names of the clips for these states contain. */
const keys: Partial<Record<EnemyAniState, string>> = {
  [EnemyAniState.Skill_QS]: "atk1",
  [EnemyAniState.Skill_SF]: "atk1",
  [EnemyAniState.Skill_DJ]: "idle",
};

/** Thirty years on his cliff have taught him five arts. Two of them he keeps for whoever brings him to his knees. */
export class Boss_FengQingYang_Kelm extends SkilledBoss<SwordArt> {
  override readonly turn = 0.5;
  private hasBecomeSword = false;
  protected readonly skillDataArr: readonly SwordArt[] = [
    { i: 1120001, w: 100, shout: "风卷残云", force: 2.2, ani: "atk1-wind", triggerTime: 1, rest: 1.6 },
    { i: 1130001, w: 100, shout: "剑出八方", force: 2.2, ani: "atk1", triggerTime: 0.7, rest: 1.8 },
    { i: 1140001, w: 100, shout: "双剑逐影", force: 1.4, ani: "atk1-call", triggerTime: 1, rest: 1.6 },
    { i: 1150001, w: 100, shout: "一身三影", force: 2, ani: "atk1-part", triggerTime: 1, rest: 1.6 },
    { i: 1160001, w: 100, shout: "人剑合一", force: 0.7, ani: "atk1-leap", triggerTime: 0.7, rest: 3 },
  ];

  override onEquipSkill(): void {
    this.hasBecomeSword = false;
    super.onEquipSkill();
  }

  /** When he comes back, he no longer leaves it to chance whether his greatest art is seen. */
  override onChangeUsingSkill(): void {
    super.onChangeUsingSkill();
    if (!this.enemyData.isBack || !this.hasTurned || this.hasBecomeSword) return;
    this.hasBecomeSword = true;
    this.currUsingSkillIndex = this.skillArr.findIndex((skill) => skill instanceof BossSkill_FQY_BecomeSword_Kelm);
    this.skillArr[this.currUsingSkillIndex]?.onResetData();
  }

  override getAniNameByState(state: EnemyAniState): string {
    return this.getAniNameByKey(keys[state] ?? WALK);
  }

  override getAniNameByKey(key: string): string {
    return this.aniNameArr.find((name) => name.includes(key)) ?? WALK;
  }
}
