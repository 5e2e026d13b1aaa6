import { Config_Gaming_Kelm as Gaming } from "../../../data/Config_Gaming_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { HitAbility } from "./HitAbility";
import { StunEffect_Kelm } from "./StunEffect_Kelm";

/** A hero who has learnt it holds fast whom he hits. */
export class HurtStunAbility_Kelm extends HitAbility {
  protected override onHit(): void {
    const seconds = Data.PlayerGamingInfo.goldPig_stunTime;
    if (seconds > 0) this.gasCom.addEffect(StunEffect_Kelm, seconds, Gaming.EnemyBuff_CooldownTime_Stun);
  }
}
