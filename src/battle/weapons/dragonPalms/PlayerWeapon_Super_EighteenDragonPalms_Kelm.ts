import type { Node, Vec2 } from "#engine";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { angleOf } from "../directions";
import { PlayerWeapon_EighteenDragonPalms_Kelm } from "./PlayerWeapon_EighteenDragonPalms_Kelm";

/** A ring of dragons that all turn outwards. */
export class PlayerWeapon_Super_EighteenDragonPalms_Kelm extends PlayerWeapon_EighteenDragonPalms_Kelm {
  protected override face(dragon: Node, out: Vec2, side: number): void {
    dragon.angle = angleOf(out);
    dragon.scaleX = this.bulletScale;
    dragon.scaleY = this.bulletScale * side;
  }
}

registerWeapon(WeaponType_Kelm.Super_EighteenDragonPalms, PlayerWeapon_Super_EighteenDragonPalms_Kelm);
