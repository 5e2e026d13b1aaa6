import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { stun } from "../ailments";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { Roar } from "./Roar";

/** When it strikes, in seconds of its figure. */
const STRIKE = 0.2;

/** A roar that hurts everybody around, stuns some of them and breaks the pots. */
export class PlayerBullet_LionRoar_Kelm extends Roar {
  isAttack = false;

  protected readonly poolKey: string = Asset.APK_Obj_LionRoar;

  override onInit(weapon: BasePlayerWeapon_Kelm): void {
    super.onInit(weapon);
    this.isAttack = false;
  }

  protected override beat(): void {
    if (this.isAttack || this.timer <= STRIKE) return;
    this.isAttack = true;
    this.onAttack();
  }

  protected override onHit(enemy: Node): void {
    super.onHit(enemy);
    if (RandomUtils.getRandomProbability_10000() >= Tuning.LionRoar_StunPro) return;
    if (EnemyManager_Kelm.ins.isBoss(enemy)) return;
    stun(enemy, Tuning.LionRoar_StunTime + this.weapon.getExceptionStateTimeBonus());
  }
}
