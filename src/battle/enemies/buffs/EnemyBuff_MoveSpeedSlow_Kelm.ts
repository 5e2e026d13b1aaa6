import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { markBody } from "./marks";
import { SpeedBuff } from "./SpeedBuff";

/** Cold in the bones: walks half as fast. */
export class EnemyBuff_MoveSpeedSlow_Kelm extends SpeedBuff {
  readonly buffId = 4;
  readonly efNodeKey = Asset.APK_EF_Buff_Slow;
  protected readonly factor = 0.5;

  protected override onInitEffectNode(mark: Node): void {
    markBody(this.baseEnemyTs, mark);
  }
}
