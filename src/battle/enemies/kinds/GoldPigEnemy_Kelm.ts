import { EnemyAniState as State } from "../../../data/Enums_Kelm";
import { SpineEnemy_Kelm } from "./SpineEnemy_Kelm";

/** What the names of the clips for these states contain; for all others it trots. */
const keys: Partial<Record<State, string>> = {
  [State.Skill_QS]: "shake",
  [State.Skill_DJ]: "idle",
  [State.Skill_SF]: "idle",
};

/** A golden pig, which runs after the hero like anybody else. */
export class GoldPigEnemy_Kelm extends SpineEnemy_Kelm {
  override getAniNameByState(state: State): string {
    return this.getAniNameByKey(keys[state] ?? "walk");
  }
}
