import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { AudioMag } from "../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm } from "../framework/messages/DelegateManager_Kelm";
import { platform } from "../framework/platform/platform";

/** Lets the player read the privacy policy, where there is one. */
export class YszcBtn_Kelm extends BaseSingleBtn_Kelm {
  override onLoad(): void {
    if (!globalThis.isNeedShowYSZC && !platform.showPolicy) this.node.destroy();
  }

  protected onTouchEvent(): void {
    AudioMag.getInstance().click();
    if (platform.showPolicy) platform.showPolicy();
    else DelegateManager_Kelm.onShowDia.executeDelegates(Asset.APK_UIDia_YSZC);
  }
}
