import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { BatSwarm } from "./BatSwarm";

/** A swarm that goes from prey to prey, and lives anew with each. */
export class PlayerBullet_Super_SummonBat_Kelm extends BatSwarm {
  protected readonly poolKey = Asset.APK_Obj_Super_SummonBat;
  protected readonly lifeTime = Tuning.SummonBat_Super_LifeTime;
  protected readonly gathering = 0.2;
  protected readonly patience = Tuning.SummonBat_AttackInterval;

  protected override onTargetLost(): void {
    if (this.isScattering) return;
    const enemies = EnemyManager_Kelm.ins.getEnemyInRange(this.node, Tuning.SummonBat_AttackRange);
    const next = enemies[RandomUtils.getRandomFormArray(enemies)];
    if (next) this.settle(next);
    else this.playDisappear();
  }
}
