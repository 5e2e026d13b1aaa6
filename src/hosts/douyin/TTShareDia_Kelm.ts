import { ShareDia } from "../ShareDia";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";

/** Rewards whoever shares the game on Douyin. */
export class TTShareDia_Kelm extends ShareDia {
  protected get manager(): TTSDKMag_Kelm | null {
    return TTSDKMag_Kelm.ins;
  }

  protected go(): void {
    const { manager } = this;
    this.report("前往分享");
    vexo_tt.shareInvite(() => {
      if (!manager) return;
      this.onDone(manager);
      this.report("分享成功");
    });
  }
}
