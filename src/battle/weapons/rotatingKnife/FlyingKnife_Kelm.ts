import { type BoxCollider, contains, type Node, Sprite, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { PlayerShot } from "../PlayerShot";

const SPEED = 800;
/** Degrees a second. */
const SPIN = 1800;

const place: Vec2 = { x: 0, y: 0 };

/** An enemy's knife that the hero has knocked out of its ring: it flies away from him, and now hurts its own side. */
export class FlyingKnife_Kelm extends PlayerShot {
  boxCollider!: BoxCollider;
  sprite!: Sprite;
  power = 0;
  /** Seconds left. */
  timer = 0;
  readonly moveDir: Vec2 = { x: 1, y: 0 };

  protected readonly poolKey = Asset.APK_Obj_FlyingKnife;

  /** Unseen until it has its place. */
  override onEnable(): void {
    super.onEnable();
    this.scheduleOnce(() => {
      this.node.opacity = 255;
    });
  }

  /** Looks like the given picture, and begins where that is. */
  onInit(source: Node, power: number, life: number): void {
    this.power = power;
    this.timer = life;
    this.takeLook(source);
    this.takePlace(source);
    AudioMag.getInstance().playSound(Config.SEF_KnifeFlying);
  }

  protected override fly(dt: number): void {
    const { node, moveDir } = this;
    node.angle += SPIN * dt;
    node.setPosition(node.x + moveDir.x * SPEED * dt, node.y + moveDir.y * SPEED * dt);
    node.opacity = contains(GamingData_Kelm.RenderRect, node.x, node.y) ? 255 : 0;
    this.timer -= dt;
    if (this.timer <= 0) this.onRecovery();
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_WEHit, 80);
    enemy.emit(Config.e_OnEnemyAttacked, this.power, 0);
  }

  private takeLook(source: Node): void {
    const { sprite, boxCollider } = this;
    sprite.spriteFrame = source.getComponent(Sprite)?.spriteFrame ?? null;
    sprite.node.width = boxCollider.width = source.width * Math.abs(source.scaleX);
    sprite.node.height = boxCollider.height = source.height * Math.abs(source.scaleY);
  }

  private takePlace(source: Node): void {
    const { node, moveDir } = this;
    const knife = source.parent ?? source;
    source.toWorld((source.width * source.scaleX) / 2, 0, place);
    node.parent?.toLocal(place.x, place.y, place);
    node.setPosition(place.x, place.y);
    node.angle = knife.angle;
    const { PlayerNode: hero } = GamingData_Kelm;
    const x = knife.x - hero.x;
    const y = knife.y - hero.y;
    const distance = Math.hypot(x, y) || 1;
    moveDir.x = x / distance;
    moveDir.y = y / distance;
  }
}
