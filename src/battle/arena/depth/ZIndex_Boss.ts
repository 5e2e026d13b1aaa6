import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { distanceSqr } from "../../enemies/spawning/Sight";
import { BOSS } from "../../weapons/depths";
import { ZIndex_Offset_Kelm } from "./ZIndex_Offset_Kelm";

/** How near the hero stands before him when he is palest, and when he begins to pale, in radii of his body. */
const WITHIN = 1.6;
const BESIDE = 2.6;
/** His body consists of many parts, one over the other: together they are much less pale. */
const PALE = 110;

/**
 * The same for somebody large, who may stand out: then he is seen before everybody but the hero, even when he falls. As long
 * as a boss fights he pales where he would hide the hero, and the marks on the ground around him.
 */
export class ZIndex_Boss extends ZIndex_Offset_Kelm {
  declare private enemy: BaseEnemy_Kelm | null;

  override onLoad(): void {
    this.enemy = this.node.getComponent(BaseEnemy_Kelm);
  }

  override lateUpdate(): void {
    const { enemy } = this;
    if (enemy) enemy.scaleXNode.opacity = enemy.isBoss && enemy.isAlive ? clarityOf(enemy) : 255;
    if (enemy?.standsOut) this.node.zIndex = BOSS;
    else super.lateUpdate();
  }
}

function clarityOf({ circleColliderPos, circoleColliderRadius }: BaseEnemy_Kelm): number {
  const distance = Math.sqrt(distanceSqr(circleColliderPos, Data.playerCircleColliderPos)) / circoleColliderRadius;
  const share = Math.max(0, Math.min(1, (distance - WITHIN) / (BESIDE - WITHIN)));
  return PALE + (255 - PALE) * share;
}
