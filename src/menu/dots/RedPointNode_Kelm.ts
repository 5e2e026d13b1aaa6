import { Component } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** The red dot of a button: seen while something waits there for the player. */
export class RedPointNode_Kelm extends Component {
  eventId: Dot = Dot.View_SubMode;

  override onLoad(): void {
    this.node.opacity = 0;
    Messages.onShowRedPoint.addDelegate(this.onShow, this);
    Messages.onHideRedPoint.addDelegate(this.onHide, this);
  }

  override onDestroy(): void {
    Messages.onShowRedPoint.removeDelegate(this.onShow, this);
    Messages.onHideRedPoint.removeDelegate(this.onHide, this);
  }

  private onShow(id: number): void {
    if (id === this.eventId) this.node.opacity = 255;
  }

  private onHide(id: number): void {
    if (id === this.eventId) this.node.opacity = 0;
  }
}
