import type { Skeleton } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { PotMag_Kelm } from "../../arena/drops/PotMag_Kelm";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerShot } from "../PlayerShot";

/** Its figure plays slower than it was drawn, and all its times are the figure's. */
const PACE = 0.75;
const LIFE = 0.9;
/** How far it reaches at scale 1. */
const REACH = 400;

/** A wave that runs out from a place, strikes everybody around, and breaks the pots. */
export abstract class Roar extends PlayerShot {
  spine!: Skeleton;
  /** Seconds of the figure. */
  timer = 0;

  onInit(weapon: BasePlayerWeapon_Kelm): void {
    this.weapon = weapon;
    this.timer = 0;
    this.spine.restart("animation", false);
  }

  override update(dt: number): void {
    this.spine.timeScale = GamingData_Kelm.isGamePause ? 0 : PACE;
    super.update(dt);
  }

  protected override fly(dt: number): void {
    this.timer += dt * PACE;
    this.beat();
    if (this.timer >= LIFE) this.onRecovery();
  }

  onAttack(): void {
    const { node } = this;
    const reach = REACH * node.scale;
    for (const enemy of EnemyManager_Kelm.ins.getEnemyInRange(node, reach)) this.onHit(enemy);
    for (const pot of PotMag_Kelm.ins.getPotInRange(node, reach)) pot.emit(Config.e_OnOpenPot);
  }

  /** Strikes when it is time. */
  protected abstract beat(): void;
}
