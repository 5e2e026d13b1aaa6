import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { directionAt } from "../directions";
import { VolleyWeapon } from "../VolleyWeapon";
import { PlayerBullet_SwordFormation_Sword_Kelm } from "./PlayerBullet_SwordFormation_Sword_Kelm";

/** How far from the hero the swords fall while there is nobody to strike. */
const RADIUS = 400;

/** Swords that fall on one enemy after the other. It has no number, so nobody can learn it. */
export class PlayerWeapon_FallSword_Kelm extends VolleyWeapon {
  /** Struck by a whole volley, unless he falls before. */
  target: Node | null = null;

  protected readonly pools = [{ key: Asset.APK_Obj_SwordFormationSword, count: 5 }];
  protected readonly shotInterval = 0.2;

  protected override onShoot(shot: number): void {
    if (shot === 1 || !this.target?.parent) this.target = EnemyManager_Kelm.ins.getNearestEnemy();
    const sword = this.takeBullet(Asset.APK_Obj_SwordFormationSword, PlayerBullet_SwordFormation_Sword_Kelm);
    if (!sword) return;
    const { x, y } = this.target ?? this.placeInRing(shot);
    sword.node.setPosition(x, y);
    sword.node.scale = this.bulletScale;
    sword.onInit(this, null);
  }

  private placeInRing(shot: number) {
    const { player, bulletCount } = this;
    const { x, y } = directionAt(shot === bulletCount ? 0 : (2 * Math.PI * shot) / (bulletCount - 1));
    return { x: player.x + RADIUS * x, y: player.y + RADIUS * y };
  }
}
