import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { vexo_wx } from "../../hosts/weChat/VEXO_SDK_WX";

/** Lets the player say what he thinks of the game. WeChat has a way of its own for that. */
export class ShowFeedbackDiaBtn_Kelm extends BaseSingleBtn_Kelm {
  override onEnable(): void {
    super.onEnable();
    if (vexo_wx.wx) this.node.destroy();
  }

  protected onTouchEvent(): void {
    AudioMag.getInstance().click();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_Feedback);
  }
}
