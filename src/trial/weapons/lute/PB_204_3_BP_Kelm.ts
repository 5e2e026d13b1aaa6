import type { Collider } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BaseWeapon_BP_Kelm } from "../../items/BaseWeapon_BP_Kelm";
import { ClipBullet } from "../ClipBullet";

/** A note bursts, and its sound runs over everybody near. */
export class PB_204_3_BP_Kelm extends ClipBullet {
  collider!: Collider;

  protected readonly poolKey = Asset.APK_Obj_BP_PB_204_3;

  onInit(weapon: BaseWeapon_BP_Kelm, lv: number): void {
    this.weapon = weapon;
    this.collider.enabled = true;
    this.anim.play(this.getAniName(lv));
  }

  /** The clip calls it when the sound fades. */
  onCloseCollider(): void {
    this.collider.enabled = false;
  }

  protected override fly(): void {}
}
