import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { BaseVideoDropItem_Kelm } from "./BaseVideoDropItem_Kelm";

/** A roast chicken. */
export class VideoDropItem_Chichen_Kelm extends BaseVideoDropItem_Kelm {
  protected onActive(): void {
    Data.onEatChichen();
  }

  protected onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(Asset.APK_Obj_VideoItemChichen, this.node);
  }
}
