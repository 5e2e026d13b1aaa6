import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { CoolDownWeapon } from "../CoolDownWeapon";
import { BatSwarm } from "./BatSwarm";

/** Sends swarms of bats to enemies near the hero, one to each as far as there are enough of them. */
export class PlayerWeapon_SummonBat_Kelm extends CoolDownWeapon {
  protected readonly bulletKey: string = Asset.APK_Obj_SummonBat;
  protected readonly mostSwarms: number = Number.POSITIVE_INFINITY;
  /** Swarms that are out. */
  private count = 0;

  protected get pools() {
    return [{ key: this.bulletKey, count: 1 }];
  }

  override onFire(): void {
    const enemies = EnemyManager_Kelm.ins.getEnemyInRange(this.player, Tuning.SummonBat_AttackRange);
    if (enemies.length === 0) return;
    for (let i = 0; i < this.bulletCount && this.count < this.mostSwarms; i++) {
      const enemy = enemies[i % enemies.length] as Node;
      const swarm = this.takeBullet(this.bulletKey, BatSwarm);
      if (!swarm) continue;
      this.count++;
      swarm.node.setPosition(enemy.x, enemy.y);
      swarm.onInit(this, enemy, this.bulletScale, () => this.count--);
    }
  }
}

registerWeapon(WeaponType_Kelm.SummonBat, PlayerWeapon_SummonBat_Kelm);
