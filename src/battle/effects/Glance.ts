import { Component, type Node, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";

/** Seconds for which the picture shows a boss who steps into the ring, and how much of the way to him it goes. */
const ENTRANCE = 1.5;
const OVER = 0.46;
/** Later it still leans to him, so that he does not fight behind his own plate; but never farther than this. */
const LEAN = 0.24;
const FARTHEST = 285;
/** The height of his middle. */
const CHEST = 260;
/** How quickly the picture follows: the higher, the faster. */
const HASTE = 7;
/** Room beside each of the two, and how much more of the arena is shown at the most when they stand far apart. */
const ROOM = 320;
const WIDEST = 1.18;

/** Looks over to a boss when he comes, so that he is seen whole, and keeps an eye on him. The hero stays on the screen. */
export class Glance extends Component {
  private boss: Node | null = null;
  private seconds = 0;
  /** Where the camera stands, seen from where it would be without him, and how much of the arena it shows. */
  private readonly aside: Vec2 = { x: 0, y: 0 };
  private width = 1;

  override onEnable(): void {
    Messages.onBossComes.addDelegate(this.look, this);
  }

  override onDisable(): void {
    Messages.onBossComes.removeDelegate(this.look, this);
    this.boss = null;
  }

  /** After the hero has taken the camera along. */
  override lateUpdate(dt: number): void {
    if (this.boss && !EnemyWatch.ins.isBoss(this.boss)) this.boss = null;
    const { aside, boss } = this;
    if (!boss && aside.x === 0 && aside.y === 0) return;
    if (!Data.isGamePause) this.follow(boss, dt);
    const { gameCameraNode: camera } = Data;
    camera.setPosition(camera.x + aside.x, camera.y + aside.y);
    Data.gameCamera.halfHeight = Data.cameraHalfHeight * this.width;
  }

  private follow(boss: Node | null, dt: number): void {
    const { aside } = this;
    this.seconds += dt;
    const isEntrance = boss !== null && this.seconds < ENTRANCE;
    const { PlayerNode: hero } = Data;
    const x = boss ? boss.x - hero.x : 0;
    const y = boss ? boss.y + CHEST - hero.y : 0;
    const share = isEntrance ? OVER : Math.min(LEAN, FARTHEST / (Math.hypot(x, y) || 1));
    const width = isEntrance ? (Math.abs(x) / 2 + ROOM) / Data.cameraHalfWidth : 1;
    const step = 1 - Math.exp(-HASTE * dt);
    aside.x += (x * share - aside.x) * step;
    aside.y += (y * share - aside.y) * step;
    this.width += (Math.max(1, Math.min(WIDEST, width)) - this.width) * step;
    if (boss || Math.hypot(aside.x, aside.y) > 1) return;
    aside.x = aside.y = 0;
    this.width = 1;
  }

  private look(boss: Node): void {
    this.boss = boss;
    this.seconds = 0;
  }
}
