import { BaseEnemy_Kelm } from "../../enemies/BaseEnemy_Kelm";
import { BOSS } from "../../weapons/depths";
import { ZIndex_Offset_Kelm } from "./ZIndex_Offset_Kelm";

/** The same for somebody large, who may stand out: then he is seen before everybody but the hero, even when he falls. */
export class ZIndex_Boss extends ZIndex_Offset_Kelm {
  declare private enemy: BaseEnemy_Kelm | null;

  override onLoad(): void {
    this.enemy = this.node.getComponent(BaseEnemy_Kelm);
  }

  override lateUpdate(): void {
    if (this.enemy?.standsOut) this.node.zIndex = BOSS;
    else super.lateUpdate();
  }
}
