import { Component } from "#engine";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { ZIndexUtils_Kelm } from "./ZIndexUtils_Kelm";

/** The same for a node whose picture does not stand on its origin. */
export class ZIndex_Offset_Kelm extends Component {
  /** How far below the origin it stands. */
  offset = 0;

  override lateUpdate(): void {
    this.node.zIndex = this.nearness;
  }

  /** To the player, seen from the hero. */
  protected get nearness(): number {
    return ZIndexUtils_Kelm.getFormatZIndex_centerPosY(this.node.y - this.offset, GamingData_Kelm.PlayerNode.y);
  }
}
