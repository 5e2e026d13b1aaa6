import type { ClipPlayer, Sprite, Vec2 } from "#engine";
import { angleOf } from "../../../battle/weapons/directions";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import type { BaseWeapon_BP_Kelm } from "../../items/BaseWeapon_BP_Kelm";
import { PiercingBullet } from "../PiercingBullet";

const LIFE = 3;

/** A knife in flight. */
export class PB_205_BP_Kelm extends PiercingBullet {
  sprite!: Sprite;
  /** Looks by level. */
  sfArr!: readonly string[];
  anim_trail!: ClipPlayer;

  protected readonly poolKey = Asset.APK_Obj_BP_PB_205;

  onInit(weapon: BaseWeapon_BP_Kelm, lv: number, direction: Vec2, speed: number, piercingTime: number): void {
    this.begin(weapon, direction, speed, LIFE);
    this.piercingTime = piercingTime;
    this.node.angle = angleOf(direction);
    this.sprite.frame = this.sfArr[lv - 1] ?? "";
    this.anim_trail.play(this.getAniName(lv));
  }
}
