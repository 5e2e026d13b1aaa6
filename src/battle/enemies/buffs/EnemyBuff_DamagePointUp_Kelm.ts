import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { BaseEnemyBuff_Kelm } from "../BaseEnemyBuff_Kelm";
import { markGround } from "./marks";

/** In a rage: hits twice as hard. */
export class EnemyBuff_DamagePointUp_Kelm extends BaseEnemyBuff_Kelm {
  readonly buffId = 3;
  readonly efNodeKey = Asset.APK_EF_Buff_DamagePointUp;
  private more = 0;
  private moreAtRange = 0;

  protected override onBuffStart(): void {
    const enemy = this.baseEnemyTs;
    this.more = enemy.damagePoint;
    this.moreAtRange = enemy.damagePoint_range;
    enemy.damagePoint += this.more;
    enemy.damagePoint_range += this.moreAtRange;
  }

  protected override onBuffEnd(): void {
    this.baseEnemyTs.damagePoint -= this.more;
    this.baseEnemyTs.damagePoint_range -= this.moreAtRange;
  }

  protected override onInitEffectNode(mark: Node): void {
    markGround(this.baseEnemyTs, mark);
  }
}
