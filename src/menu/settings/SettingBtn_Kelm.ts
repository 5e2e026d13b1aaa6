import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Opens the settings. */
export class SettingBtn_Kelm extends BaseSingleBtn_Kelm {
  protected onTouchEvent(): void {
    AudioMag.getInstance().click();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_Setting);
  }
}
