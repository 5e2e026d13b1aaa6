import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { SwarmShot } from "../SwarmShot";

const LIFE = 1.4;
const SPEED = 800;
/** Degrees a second. */
const SPIN = 1200;

/** A blade that whirls out of the hero's ring, through everybody on its way. */
export class PlayerBullet_Super_RotatingKnife_Flying_Kelm extends SwarmShot {
  readonly moveDir: Vec2 = { x: 1, y: 0 };

  protected readonly poolKey = Asset.APK_Obj_Super_KnifeFlying;
  private timer = 0;

  onInit(weapon: BasePlayerWeapon_Kelm, { x, y }: Vec2): void {
    this.begin(weapon);
    this.moveDir.x = x;
    this.moveDir.y = y;
    this.timer = LIFE;
  }

  protected override fly(dt: number): void {
    const { node, moveDir } = this;
    node.angle += SPIN * dt;
    node.setPosition(node.x + moveDir.x * SPEED * dt, node.y + moveDir.y * SPEED * dt);
    this.timer -= dt;
    if (this.timer <= 0) this.onRecovery();
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_WEHit, 50);
    super.onHit(enemy);
  }
}
