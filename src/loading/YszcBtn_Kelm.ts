import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { AudioMag } from "../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm } from "../framework/messages/DelegateManager_Kelm";

/** Lets the player read the privacy policy again, in builds that ask for his consent. */
export class YszcBtn_Kelm extends BaseSingleBtn_Kelm {
  override onLoad(): void {
    if (!globalThis.isNeedShowYSZC) this.node.destroy();
  }

  protected onTouchEvent(): void {
    AudioMag.getInstance().click();
    DelegateManager_Kelm.onShowDia.executeDelegates(Asset.APK_UIDia_YSZC);
  }
}
