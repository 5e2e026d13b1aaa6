import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { angleOf } from "../directions";
import { HitSparks } from "../HitSparks";
import type { MotionTrail } from "../MotionTrail";
import { PlayerShot } from "../PlayerShot";

/** A beam that goes through everybody, and that the edges of the screen throw back. */
export class PlayerBullet_Super_SixPulseHolySword_Kelm extends PlayerShot {
  /** Which look is next; all beams take turns. */
  static sfIndex = 0;

  motionTrail!: MotionTrail;
  /** Pictures by their paths. */
  sfArr!: readonly string[];
  readonly moveDir: Vec2 = { x: 1, y: 0 };
  moveSpeed = 2000;
  /** Seconds left. */
  timer = 0;

  protected readonly poolKey = Asset.APK_Obj_Super_SixPulseHolySword;

  onInit(weapon: BasePlayerWeapon_Kelm, { x, y }: Vec2): void {
    this.weapon = weapon;
    this.moveDir.x = x;
    this.moveDir.y = y;
    this.node.angle = angleOf(this.moveDir);
    this.timer = 4 + weapon.getBulletLifeBonus();
    const looks = this.sfArr;
    this.motionTrail.frame = looks[PlayerBullet_Super_SixPulseHolySword_Kelm.sfIndex++ % looks.length] ?? "";
    this.motionTrail.isActive = true;
  }

  protected override fly(dt: number): void {
    const { node, moveDir } = this;
    const way = this.moveSpeed * dt;
    node.setPosition(node.x + moveDir.x * way, node.y + moveDir.y * way);
    this.timer -= dt;
    if (this.timer <= 0) this.onRecovery();
    else this.checkRebound();
  }

  /** Always back inwards: the camera may have left it far behind. */
  checkRebound(): void {
    const { node, moveDir } = this;
    const { x, y, width, height } = GamingData_Kelm.ScreenRect;
    const { x: oldX, y: oldY } = moveDir;
    if (node.x < x) moveDir.x = Math.abs(oldX);
    else if (node.x >= x + width) moveDir.x = -Math.abs(oldX);
    if (node.y < y) moveDir.y = Math.abs(oldY);
    else if (node.y >= y + height) moveDir.y = -Math.abs(oldY);
    if (moveDir.x === oldX && moveDir.y === oldY) return;
    node.angle = angleOf(moveDir);
    HitSparks.ins?.flash(node.x, node.y, true);
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_SixPulseHolySword_Hit, 100);
    super.onHit(enemy);
  }
}
