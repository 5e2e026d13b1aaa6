import { CLIP_FINISHED, type ClipPlayer, type Node, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { slowDown } from "../ailments";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import type { MotionTrail } from "../MotionTrail";
import { PlayerShot } from "../PlayerShot";

/** Its body sways to both sides of its way: so far, and at so many radians a second. */
const SWAY = 34;
const SWAY_SPEED = 15;

/** A dragon that looks out of its gate and then races straight on, through everybody. Whoever it touches grows slow. */
export abstract class IceDragon extends PlayerShot {
  /** Plays as it appears. */
  ani!: ClipPlayer;
  head!: Node;
  motionTrail!: MotionTrail;
  state: "appearing" | "flying" = "appearing";
  readonly dir: Vec2 = { x: 1, y: 0 };
  /** Seconds that it has flown, and that it flies in all. */
  timer = 0;
  lifeTime = 0;

  protected abstract readonly speed: number;

  override onLoad(): void {
    this.ani.node.on(CLIP_FINISHED, this.onAnimationEnd, this);
  }

  onInit(weapon: BasePlayerWeapon_Kelm, { x, y }: Vec2, lifeTime: number): void {
    this.weapon = weapon;
    this.dir.x = x;
    this.dir.y = y;
    this.timer = 0;
    this.lifeTime = lifeTime;
    this.state = "appearing";
    this.head.y = this.motionTrail.offset.y = 0;
    this.motionTrail.isActive = true;
    this.ani.play();
  }

  onAnimationEnd(): void {
    this.state = "flying";
  }

  protected override fly(dt: number): void {
    if (this.state === "appearing") return;
    const { node, dir } = this;
    const way = this.speed * dt;
    node.setPosition(node.x + dir.x * way, node.y + dir.y * way);
    this.timer += dt;
    this.head.y = this.motionTrail.offset.y = Math.sin(this.timer * SWAY_SPEED) * SWAY;
    if (this.timer >= this.lifeTime) this.onRecovery();
  }

  protected override onHit(enemy: Node): void {
    if (GamingData_Kelm.isGamePause) return;
    super.onHit(enemy);
    slowDown(enemy, this.weapon, Tuning.IceDragon_MoveSpeedSlowTime);
    EffectMag_Kelm.ins.onPlayHitAni(Asset.APK_EF_IceDragonHit, enemy);
  }
}
