import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { setOnFire } from "../ailments";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { SpiritWolf } from "./SpiritWolf";

/** Seconds after its burst when others come out of it. */
const BIRTH = 0.3;

/** The leader: whoever it strikes burns, and where it bursts others begin to run. */
export class PlayerBullet_Super_FireWolf_Kelm extends SpiritWolf {
  protected readonly poolKey = Asset.APK_Obj_Super_FireWolf;
  /** Told once where it burst. */
  private recoveryCallback: ((at: Readonly<Vec2>) => void) | null = null;

  onInit(weapon: BasePlayerWeapon_Kelm, recoveryCallback: (at: Readonly<Vec2>) => void): void {
    this.begin(weapon);
    this.recoveryCallback = recoveryCallback;
  }

  protected override burst(): void {
    if (this.timer >= BIRTH) {
      this.recoveryCallback?.(this.node);
      this.recoveryCallback = null;
    }
    super.burst();
  }

  protected override onHit(enemy: Node): void {
    super.onHit(enemy);
    setOnFire(enemy, this.weapon, Tuning.FireWolf_BurnTime);
  }
}
