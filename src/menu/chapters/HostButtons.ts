import { Component } from "#engine";
import { TTSDKMag_Kelm } from "../../hosts/TTSDKMag_Kelm";
import { WXSDKMag_Kelm } from "../../hosts/WXSDKMag_Kelm";

/** Where the game's host puts the buttons for what it offers. */
export class HostButtons extends Component {
  override onEnable(): void {
    TTSDKMag_Kelm.ins?.onInitBtnTT(this.node);
    WXSDKMag_Kelm.ins?.onInitShareBtn(this.node);
  }
}
