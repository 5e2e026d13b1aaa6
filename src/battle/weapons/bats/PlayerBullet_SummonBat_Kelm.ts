import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { BatSwarm } from "./BatSwarm";

/** A swarm that scatters with its prey. */
export class PlayerBullet_SummonBat_Kelm extends BatSwarm {
  protected readonly poolKey = Asset.APK_Obj_SummonBat;
  protected readonly lifeTime = Tuning.SummonBat_LifeTime;
  protected readonly gathering = 0.5;
  protected readonly patience = 0;

  protected override onTargetLost(): void {
    this.playDisappear();
  }
}
