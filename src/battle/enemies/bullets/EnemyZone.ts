import type { ClipPlayer, Collider, Skeleton, Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { overdue } from "../../overdue";
import { EnemyBullet, isHero } from "./EnemyBullet";

/** Stays where it is for a while, and hurts the hero in it again and again, on a clock of its own. */
export abstract class EnemyZone extends EnemyBullet {
  /** However short a life it is given. */
  minLife = 0.33;
  anim: ClipPlayer | null = null;
  spine: Skeleton | null = null;
  private life = 0;
  protected attackTimer = 0;

  /** Seconds between two blows. */
  protected abstract get interval(): number;

  onInit(direction: Readonly<Vec2>, power: number, life: number, key: string): void {
    this.begin(power, key);
    this.life = Math.max(life, this.minLife);
    this.attackTimer = this.interval;
    this.face(direction);
    this.freeze(false);
    this.anim?.play();
  }

  override update(dt: number): void {
    this.freeze(Data.isGamePause);
    super.update(dt);
  }

  /** The blow falls between the step in which the time has run out and the next one. */
  override onCollisionStay({ node }: Collider): void {
    if (this.isAlive && this.attackTimer < 0 && !Data.isGamePause && isHero(node)) this.onHit();
  }

  protected act(dt: number): void {
    this.life -= dt;
    if (this.life <= 0) {
      this.onRecovery();
      return;
    }
    if (this.attackTimer < 0) this.attackTimer = this.interval - overdue(-this.attackTimer);
    this.attackTimer -= dt;
  }

  private freeze(isPaused: boolean): void {
    if (this.anim) this.anim.isPaused = isPaused;
    if (this.spine) this.spine.isPaused = isPaused;
  }
}
