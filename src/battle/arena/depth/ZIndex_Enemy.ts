import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { BOSS, LEADER } from "../../weapons/depths";
import { ZIndex_Offset_Kelm } from "./ZIndex_Offset_Kelm";
import { LOWEST } from "./ZIndexUtils_Kelm";

/** Marks on the ground lie higher. */
const FALLEN = LOWEST + 100;
/** Of two who stand out the nearer one is seen whole: one step in the order for so much of the ground, and no more than these. */
const STEP = 100;
const STEPS = 9;

/** The same for an enemy. Whoever stands out is seen before the crowd and whatever strikes him, a boss until he falls. */
export class ZIndex_Enemy extends ZIndex_Offset_Kelm {
  declare private enemy: BaseEnemy_Kelm | null;

  override onLoad(): void {
    this.enemy = this.node.getComponent(BaseEnemy_Kelm);
  }

  override lateUpdate(): void {
    const { enemy } = this;
    if (!enemy?.standsOut) super.lateUpdate();
    else if (enemy.isBoss && !enemy.isAlive) this.node.zIndex = FALLEN;
    else this.node.zIndex = (enemy.isBoss ? BOSS : LEADER) + Math.max(-STEPS, Math.min(STEPS, this.nearness / STEP));
  }
}
