import { EnemyWatch } from "../../enemies/spawning/EnemyWatch";
import { BOSS } from "../../weapons/depths";
import { ZIndex_Offset_Kelm } from "./ZIndex_Offset_Kelm";

/** The same for somebody large, who as the boss of a round is seen before everybody but the hero. */
export class ZIndex_Boss extends ZIndex_Offset_Kelm {
  override lateUpdate(): void {
    if (EnemyWatch.ins.isBoss(this.node)) this.node.zIndex = BOSS;
    else super.lateUpdate();
  }
}
