import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { EquipmentUtils_Kelm } from "./EquipmentUtils_Kelm";

/** Tells what is how likely to be in a key box. */
export class BoxProbBtn_Kelm extends BaseSingleBtn_Kelm {
  protected override onTouchEvent(): void {
    AudioMag.getInstance().click();
    const text = EquipmentUtils_Kelm.getBoxProbStr();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_Message, text, "概率说明", "确 定", "left");
  }
}
