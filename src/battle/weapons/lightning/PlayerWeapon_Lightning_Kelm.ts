import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm } from "../../../data/Config_Gaming_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { placeNearHero } from "../aims";
import { VolleyWeapon } from "../VolleyWeapon";
import { PlayerBullet_Lightning_Kelm } from "./PlayerBullet_Lightning_Kelm";

/** Calls bolts down on enemies, one after the other. */
export class PlayerWeapon_Lightning_Kelm extends VolleyWeapon {
  protected readonly pools = [{ key: Asset.APK_Obj_Lightning, count: 3 }];

  protected get shotInterval(): number {
    return Config_Gaming_Kelm.Lightning_FireInterval;
  }

  protected override onShoot(): void {
    const bolt = this.takeBullet(Asset.APK_Obj_Lightning, PlayerBullet_Lightning_Kelm);
    if (!bolt) return;
    AudioMag.getInstance().playSound(Config.SEF_Lightning);
    const enemy = EnemyManager_Kelm.ins.getRandomEnemyPosInRange(Config_Gaming_Kelm.Lightning_AttackDis);
    const { x, y } = enemy ?? placeNearHero();
    bolt.onInit(this);
    bolt.node.scale = this.bulletScale;
    bolt.node.setPosition(x, y);
  }
}

registerWeapon(WeaponType_Kelm.Lightning, PlayerWeapon_Lightning_Kelm);
