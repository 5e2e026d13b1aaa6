import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { markGround } from "./marks";
import { SpeedBuff } from "./SpeedBuff";

/** In a hurry: walks twice as fast. */
export class EnemyBuff_MoveSpeedBoost_Kelm extends SpeedBuff {
  readonly buffId = 1;
  readonly efNodeKey = Asset.APK_EF_Buff_MoveSpeedUp;
  protected readonly factor = 2;

  protected override onInitEffectNode(mark: Node): void {
    markGround(this.baseEnemyTs, mark);
  }
}
