import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { platform } from "../../framework/platform/platform";

/** Lets the player say what he thinks of the game, where the host has no way of its own for that. */
export class ShowFeedbackDiaBtn_Kelm extends BaseSingleBtn_Kelm {
  override onEnable(): void {
    super.onEnable();
    if (platform.hasOwnFeedback) this.node.destroy();
  }

  protected onTouchEvent(): void {
    AudioMag.getInstance().click();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_Feedback);
  }
}
