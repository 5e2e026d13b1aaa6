import { Component, type Label, type Sprite } from "#engine";
import { RedPointDesc_Kelm as Dot, type RedPointIndex_Kelm as Index } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { RedPointManager_Kelm } from "../../home/RedPointManager_Kelm";

/** The red dot of a button: seen while something waits there for the player, with a number if somebody counts it. */
export class RedPointNode_Kelm extends Component {
  eventId: Dot | Index = Dot.View_SubMode;
  picture!: Sprite;
  lbl_count!: Label;

  override onLoad(): void {
    const waiting = RedPointManager_Kelm.getInstance().waitingAt(this.eventId);
    this.node.opacity = 0;
    if (waiting !== null) this.onShow(this.eventId, waiting);
    Messages.onShowRedPoint.heardBy(this, this.onShow);
    Messages.onHideRedPoint.heardBy(this, this.onHide);
  }

  private onShow(id: number, count = 0): void {
    if (id !== this.eventId) return;
    this.node.opacity = 255;
    this.picture.frame = count > 0 ? "ui/badge" : "ui/dot";
    this.lbl_count.text = count > 0 ? `${Math.min(99, count)}` : "";
  }

  private onHide(id: number): void {
    if (id === this.eventId) this.node.opacity = 0;
  }
}
