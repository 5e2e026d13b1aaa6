import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DropItemMag_Kelm } from "../arena/drops/DropItemMag_Kelm";
import { offerVideoInFight } from "./offerVideo";

/** A video draws everything that lies on the field to the hero; in a stand-over nothing lies there. */
export class VideoMagnetBtn_Kelm extends BaseSingleBtn_Kelm {
  override onEnable(): void {
    if (Data.isStandOverMode) this.node.active = false;
    else super.onEnable();
  }

  protected override onTouchEvent(): void {
    AudioMag.getInstance().click();
    offerVideoInFight("3-右侧磁铁", () => DropItemMag_Kelm.ins.onMagnet());
  }
}
