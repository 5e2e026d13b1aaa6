import { Component } from "#engine";
import { TTSDKMag_Kelm } from "../../hosts/douyin/TTSDKMag_Kelm";
import { KSSDKMag_Kelm } from "../../hosts/kuaishou/KSSDKMag_Kelm";
import { WXSDKMag_Kelm } from "../../hosts/weChat/WXSDKMag_Kelm";

/** Where the game's host puts the buttons for what it offers. */
export class HostButtons extends Component {
  override onEnable(): void {
    void TTSDKMag_Kelm.ins?.onInitBtnTT(this.node);
    void WXSDKMag_Kelm.ins?.onInitShareBtn(this.node);
    void KSSDKMag_Kelm.ins?.onInitBtnTT(this.node);
  }
}
