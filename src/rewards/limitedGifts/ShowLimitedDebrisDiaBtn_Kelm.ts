import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";
import { Entrance } from "../../home/Entrance";
import { TimeLimitedGiftUtils_Kelm as Gifts, secondsLeft } from "./TimeLimitedGiftUtils_Kelm";

/** Leads to the packs that are offered for a while, and shows how long the oldest can still be had. */
export class ShowLimitedDebrisDiaBtn_Kelm extends Entrance {
  override onLoad(): void {
    Object.assign(this.lbl_name, { fontSize: 28 });
    this.lbl_name.node.color = 0xc0341f;
  }

  override isOffered(): boolean {
    const oldest = Gifts.instance.getGifts().at(-1);
    if (oldest) this.lbl_name.text = StringUtils.Format_Time_mmss(Math.max(0, secondsLeft(oldest)));
    return oldest !== undefined;
  }

  protected override isWaiting(): boolean {
    return Gifts.instance.getGifts().length > 0;
  }

  protected onTouchEvent(): void {
    this.open(Asset.APK_UIDia_LimitedDebris);
  }
}
