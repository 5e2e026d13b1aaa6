import type { Node, Skeleton } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { PotMag_Kelm } from "../../arena/drops/PotMag_Kelm";
import { EnemyBuff_Stun_Kelm } from "../../enemies/buffs/EnemyBuff_Stun_Kelm";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerShot } from "../PlayerShot";

/** Its figure plays slower than it was drawn, and all its times are the figure's. */
const PACE = 0.75;
const STRIKE = 0.2;
const LIFE = 0.9;
/** How far it reaches at scale 1. */
const REACH = 400;

/** A roar that hurts everybody around, stuns some of them and breaks the pots. */
export class PlayerBullet_LionRoar_Kelm extends PlayerShot {
  spine!: Skeleton;
  /** Seconds of the figure. */
  timer = 0;
  isAttack = false;

  protected readonly poolKey: string = Asset.APK_Obj_LionRoar;

  onInit(weapon: BasePlayerWeapon_Kelm): void {
    this.weapon = weapon;
    this.timer = 0;
    this.isAttack = false;
    this.spine.restart("animation", false);
  }

  override update(dt: number): void {
    this.spine.timeScale = GamingData_Kelm.isGamePause ? 0 : PACE;
    super.update(dt);
  }

  protected override fly(dt: number): void {
    this.timer += dt * PACE;
    if (!this.isAttack && this.timer > STRIKE) {
      this.isAttack = true;
      this.onAttack();
    }
    if (this.timer >= LIFE) this.onRecovery();
  }

  onAttack(): void {
    const { node } = this;
    const reach = REACH * node.scale;
    for (const enemy of EnemyManager_Kelm.ins.getEnemyInRange(node, reach)) {
      this.weapon.onAttackEnemy(enemy);
      this.tryStun(enemy);
    }
    for (const pot of PotMag_Kelm.ins.getPotInRange(node, reach)) pot.emit(Config.e_OnOpenPot);
  }

  private tryStun(enemy: Node): void {
    if (RandomUtils.getRandomProbability_10000() >= Tuning.LionRoar_StunPro) return;
    if (EnemyManager_Kelm.ins.isBoss(enemy)) return;
    const seconds = Tuning.LionRoar_StunTime + this.weapon.getExceptionStateTimeBonus();
    enemy.emit(Config.e_OnTryAddBuffToEnemy, EnemyBuff_Stun_Kelm, [seconds, Tuning.EnemyBuff_CooldownTime_Stun]);
  }
}
