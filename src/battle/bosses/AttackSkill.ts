import { SpineEnemy_Kelm } from "../enemies/kinds/SpineEnemy_Kelm";
import { lookAtHero } from "../enemies/skills/aim";
import { BulletSkill } from "../enemies/skills/BulletSkill";
import type { Attack } from "./Attack";

/** A boss's way of using a skill with bullets. */
export abstract class AttackSkill<T extends Attack> extends BulletSkill {
  protected attack: T | null = null;

  onInitAniData(attack: T): void {
    this.attack = attack;
  }

  /** He stops, turns to the hero, and calls out what comes. */
  protected announce(): void {
    const { enemyTs: enemy, attack, body } = this;
    enemy.onSetMovementState(false);
    lookAtHero(enemy);
    if (attack?.shout) body?.voice?.call(attack.shout, attack.sound);
  }

  /** What a blow of his does, by hand and from afar. */
  protected get blow(): number {
    return this.enemyTs.damagePoint * (this.attack?.force ?? 1);
  }
  protected get shot(): number {
    return this.enemyTs.damagePoint_range * (this.attack?.force ?? 1);
  }

  protected get body(): SpineEnemy_Kelm | null {
    return this.enemyTs instanceof SpineEnemy_Kelm ? this.enemyTs : null;
  }
}
