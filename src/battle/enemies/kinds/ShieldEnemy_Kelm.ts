import type { Node } from "#engine";
import { EnemyAniState } from "../../../data/Enums_Kelm";
import type { EnemyConfigRow } from "../../../data/enemies/EnemyConfigRow";
import type { EnemySpawn } from "../BaseEnemy_Kelm";
import { NormalEnemy_Kelm } from "./NormalEnemy_Kelm";

/** Walks and charges behind a shield until it breaks. */
export class ShieldEnemy_Kelm extends NormalEnemy_Kelm {
  private _conditionHasShield = false;

  override onInit(hero: Node, preKey: string, row: EnemyConfigRow, spawn: EnemySpawn, isBoss = false): void {
    this._conditionHasShield = true;
    super.onInit(hero, preKey, row, spawn, isBoss);
  }

  onShieldBreak(): void {
    this._conditionHasShield = false;
    this.onChangeAni(EnemyAniState.Walk);
  }

  override getAniNameByState(state: EnemyAniState): string {
    if (state === EnemyAniState.Skill_SF) return "ani_skill_sf";
    return state === EnemyAniState.Run ? this.runAniName : this.walkAniName;
  }

  private get walkAniName(): string {
    return this._conditionHasShield ? "ani_walk_s" : "ani_walk";
  }

  private get runAniName(): string {
    return this._conditionHasShield ? "ani_skill_sf" : "ani_walk";
  }
}
