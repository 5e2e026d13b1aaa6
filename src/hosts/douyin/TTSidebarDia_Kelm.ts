import type { Node } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { HostRewardDia } from "../HostRewardDia";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";

/** Rewards whoever comes into the game through Douyin's side bar. */
export class TTSidebarDia_Kelm extends HostRewardDia {
  btn_navigate!: Node;
  protected readonly feature = "侧边栏";
  protected readonly field = "sidebarState";

  protected get manager(): TTSDKMag_Kelm | null {
    return TTSDKMag_Kelm.ins;
  }

  protected get btn_go(): Node {
    return this.btn_navigate;
  }

  override onEnable(): void {
    super.onEnable();
    Messages.onRefreshSidebarDiaUI.heardBy(this, this.showState);
  }

  /** The manager hears when he comes back that way. */
  protected go(): void {
    this.report("点击前往");
    void vexo_tt.navigateToScene();
  }
}
