import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { BOSS } from "../../weapons/depths";
import { ZIndex_Offset_Kelm } from "./ZIndex_Offset_Kelm";
import { LOWEST } from "./ZIndexUtils_Kelm";

/** Marks on the ground lie higher. */
const FALLEN = LOWEST + 100;
/** Of two who stand out the nearer one is seen whole: one step in the order for so much of the ground, and no more than these. */
const STEP = 100;
const STEPS = 9;

/** The same for somebody large, who may stand out: then he is seen before everybody but the hero, until he falls. */
export class ZIndex_Boss extends ZIndex_Offset_Kelm {
  declare private enemy: BaseEnemy_Kelm | null;

  override onLoad(): void {
    this.enemy = this.node.getComponent(BaseEnemy_Kelm);
  }

  override lateUpdate(): void {
    if (!this.enemy?.standsOut) super.lateUpdate();
    else if (!this.enemy.isAlive) this.node.zIndex = FALLEN;
    else this.node.zIndex = BOSS + Math.max(-STEPS, Math.min(STEPS, this.nearness / STEP));
  }
}
