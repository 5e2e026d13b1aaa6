import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { BaseEnemyBuff_Kelm, type BuffArgs } from "../BaseEnemyBuff_Kelm";
import { markBody } from "./marks";

const FIRE = 0xff5700;

/** Burns, and goes on smouldering when the flames are out. No armour helps. */
export class EnemyBuff_Burn_Kelm extends BaseEnemyBuff_Kelm {
  readonly buffId = 5;
  readonly efNodeKey = Asset.APK_EF_Buff_Burn;
  private power = 0;
  private interval = 0;
  private sinceTick = 0;

  protected override onBuffStart([, , power, interval]: BuffArgs): void {
    this.power = power as number;
    this.interval = interval as number;
    this.sinceTick = 0;
  }

  protected override onBuffUpdate(dt: number): void {
    this.sinceTick += dt;
    if (this.sinceTick < this.interval) return;
    this.sinceTick -= this.interval;
    this.baseEnemyTs.node.emit(Config.e_OnEnemyAttacked, this.power, 1, false, FIRE);
  }

  protected override onInitEffectNode(flames: Node): void {
    markBody(this.baseEnemyTs, flames);
  }
}
