import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { angleOf } from "../directions";
import type { MotionTrail } from "../MotionTrail";
import { PlayerShot } from "../PlayerShot";

const SPEED = 500;
/** Seconds for which it winds along, and after which it is gone. */
const WINDING = 4;
const LIFE = 6;

/** A snake that winds its way. Also where it lies in the end it bites whoever steps on it. */
export class PlayerBullet_TenThousandSnakes_Kelm extends PlayerShot {
  head!: Node;
  motionTrail!: MotionTrail;
  startPos: Readonly<Vec2> = { x: 0, y: 0 };
  moveDir: Readonly<Vec2> = { x: 1, y: 0 };
  timer = 0;
  /** How far it winds to each side, how fast, and where it begins with that. */
  amplitude = 0;
  frequency = 0;
  offset = 0;

  protected readonly poolKey = Asset.APK_Obj_TenThousandSnakes;

  onInit(weapon: BasePlayerWeapon_Kelm, start: Readonly<Vec2>, direction: Readonly<Vec2>): void {
    this.weapon = weapon;
    this.startPos = start;
    this.moveDir = direction;
    this.timer = 0;
    this.amplitude = RandomUtils.getRandomInt(10, 50);
    this.frequency = RandomUtils.getRandomInt(3, 20);
    this.offset = RandomUtils.getRandomRadians();
    this.motionTrail.isActive = true;
  }

  protected override fly(dt: number): void {
    const isWinding = this.timer <= WINDING;
    this.timer += dt;
    if (isWinding) this.wind();
    else if (this.timer > LIFE) this.onRecovery();
  }

  private wind(): void {
    const { node, startPos, moveDir, timer, head } = this;
    const way = SPEED * timer;
    const side = this.amplitude * Math.sin(timer * this.frequency + this.offset);
    const x = startPos.x + moveDir.x * way - moveDir.y * side;
    const y = startPos.y + moveDir.y * way + moveDir.x * side;
    head.angle = angleOf({ x: x - node.x, y: y - node.y });
    node.setPosition(x, y);
  }
}
