import type { Label } from "#engine";
import type { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseSingleBtn_Kelm } from "../../framework/dialogs/BaseSingleBtn_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** A way out of the menu's first page that comes and goes: it is there while its rule holds. */
export abstract class Entrance extends BaseSingleBtn_Kelm {
  /** Its name, or the time that is left. */
  lbl_name!: Label;
  dot: Dot | null = null;

  /** Asked again and again, also while it is hidden. */
  isOffered(): boolean {
    return true;
  }

  protected open(dialog: string, ...args: unknown[]): void {
    AudioMag.getInstance().click();
    Messages.onShowDia.executeDelegates(dialog, ...args);
  }
}
