import type { Node } from "#engine";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** Tells once that the journey to the west is open. */
export class Notice_Kelm extends BaseUIDialog_Kelm {
  btn_back!: Node;

  onInit(host: Node): void {
    this.onInitBg(host);
    LocalDataManager_Kelm.getInstance().playerData.notice_show = 1;
  }

  protected onInitEvent(): void {
    this.wire(this.btn_back, this.close);
  }
}
