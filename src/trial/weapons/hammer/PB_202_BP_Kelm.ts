import type { Collider } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BaseWeapon_BP_Kelm } from "../../items/BaseWeapon_BP_Kelm";
import { ClipBullet } from "../ClipBullet";

/** A hammer of light that comes down with a bolt, and hurts whoever is there until the bolt has gone out. */
export class PB_202_BP_Kelm extends ClipBullet {
  collider!: Collider;

  protected readonly poolKey = Asset.APK_Obj_BP_PB_202;

  onInit(weapon: BaseWeapon_BP_Kelm, lv: number): void {
    this.weapon = weapon;
    this.collider.enabled = false;
    this.anim.play(this.getAniName(lv));
  }

  /** The clip calls it when the hammer reaches the ground. */
  onOpenCollider(): void {
    this.collider.enabled = true;
  }

  protected override fly(): void {}
}
