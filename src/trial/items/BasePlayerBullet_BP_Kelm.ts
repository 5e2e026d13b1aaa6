import type { Node } from "#engine";
import { PlayerShot } from "../../battle/weapons/PlayerShot";
import type { BaseWeapon_BP_Kelm } from "./BaseWeapon_BP_Kelm";

/** What a weapon out of the pack sends into the arena. */
export abstract class BasePlayerBullet_BP_Kelm extends PlayerShot<BaseWeapon_BP_Kelm> {
  /** The clip that shows it at a level of its item. */
  protected getAniName(lv: number): string {
    return `ani_${lv >= 1 && lv <= 4 ? lv : 1}`;
  }

  /** A hit has hurt somebody. */
  onAttackEnemySucc(_enemy: Node): void {}
}
