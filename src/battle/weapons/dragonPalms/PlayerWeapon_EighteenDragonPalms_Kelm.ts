import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { AimedWeapon } from "../AimedWeapon";
import { turned } from "../directions";
import { PlayerBullet_EighteenDragonPalms_Kelm } from "./PlayerBullet_EighteenDragonPalms_Kelm";

/** Dragons leave the hero's palms and sweep the ground around him. */
export class PlayerWeapon_EighteenDragonPalms_Kelm extends AimedWeapon {
  protected readonly pools = [{ key: Asset.APK_Obj_EighteenDragonPalms, count: 1 }];

  protected override onFireAt(aim: Vec2): boolean {
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_EighteenDragonPalms_Fire, 1200);
    const { player, bulletCount: count } = this;
    // a single one winds round the hero himself
    const distance = count > 1 ? Tuning.EighteenDragonPalms_Radius : 0;
    const side = aim.x < -0.01 ? -1 : 1;
    let hasFired = false;
    for (let i = 0; i < count; i++) {
      const dragon = this.takeBullet(Asset.APK_Obj_EighteenDragonPalms, PlayerBullet_EighteenDragonPalms_Kelm);
      if (!dragon) continue;
      const out = turned(aim, (i * 2 * Math.PI) / count);
      dragon.node.setPosition(player.x + out.x * distance, player.y + out.y * distance);
      this.face(dragon.node, out, side);
      dragon.onInit(this);
      hasFired = true;
    }
    return hasFired;
  }

  /** It sweeps first to the side on which the enemy is: 1 for the right, −1 for the left. */
  protected face(dragon: Node, _out: Vec2, side: number): void {
    dragon.angle = 0;
    dragon.scaleX = this.bulletScale * side;
    dragon.scaleY = this.bulletScale;
  }
}

registerWeapon(WeaponType_Kelm.EighteenDragonPalms, PlayerWeapon_EighteenDragonPalms_Kelm);
