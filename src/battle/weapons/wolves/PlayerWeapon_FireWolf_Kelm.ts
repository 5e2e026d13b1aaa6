import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { VolleyWeapon } from "../VolleyWeapon";
import { PlayerBullet_FireWolf_Kelm } from "./PlayerBullet_FireWolf_Kelm";
import { placeInPack } from "./SpiritWolf";

/** Calls wolves, one after the other, who wait beside the hero for their prey. */
export class PlayerWeapon_FireWolf_Kelm extends VolleyWeapon {
  protected readonly pools = [{ key: Asset.APK_Obj_FireWolf, count: 1 }];
  /** One in each frame. */
  protected readonly shotInterval = 0;

  protected override onShoot(): void {
    const wolf = this.takeBullet(Asset.APK_Obj_FireWolf, PlayerBullet_FireWolf_Kelm);
    if (!wolf) return;
    const { x, y } = placeInPack();
    wolf.node.setPosition(this.player.x + x, this.player.y + y);
    wolf.node.scale = this.bulletScale;
    wolf.onInit(this);
  }
}

registerWeapon(WeaponType_Kelm.FireWolf, PlayerWeapon_FireWolf_Kelm);
