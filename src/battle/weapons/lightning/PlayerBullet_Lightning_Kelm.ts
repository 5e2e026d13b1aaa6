import type { ClipPlayer } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerShot } from "../PlayerShot";

/** Seconds, in a pause too. */
const LIFE = 0.48;

/** A bolt that strikes the ground and hurts everybody near. */
export class PlayerBullet_Lightning_Kelm extends PlayerShot {
  anim!: ClipPlayer;

  protected readonly poolKey = Asset.APK_Obj_Lightning;

  override onEnable(): void {
    super.onEnable();
    this.anim.play();
    this.scheduleOnce(this.fade, LIFE);
  }

  onInit(weapon: BasePlayerWeapon_Kelm): void {
    this.weapon = weapon;
  }

  protected override fly(): void {}

  private readonly fade = (): void => this.onRecovery();
}
