import { Component, type Node } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Seconds in which the picture leans over to the boss, stays there, and comes back. */
const OVER = 0.35;
const STAY = 1.2;
const BACK = 0.6;
/** How much of the way to him it goes, and the height of his middle. */
const SHARE = 0.46;
const CHEST = 260;
/** Room beside each of the two, and how much more of the arena is shown at the most when they stand far apart. */
const ROOM = 320;
const WIDEST = 1.18;

/** Looks over to a boss who steps into the ring, so that he is seen whole. The hero stays on the screen. */
export class Glance extends Component {
  private boss: Node | null = null;
  private seconds = 0;

  override onEnable(): void {
    Messages.onBossComes.addDelegate(this.look, this);
  }

  override onDisable(): void {
    Messages.onBossComes.removeDelegate(this.look, this);
    this.boss = null;
  }

  /** After the hero has taken the camera along. */
  override lateUpdate(dt: number): void {
    const { boss } = this;
    if (!boss) return;
    if (!Data.isGamePause) this.seconds += dt;
    if (this.seconds >= OVER + STAY + BACK || !boss.isActive) {
      this.boss = null;
      Data.gameCamera.halfHeight = Data.cameraHalfHeight;
      return;
    }
    const lean = ease(Math.min(1, this.seconds / OVER, (OVER + STAY + BACK - this.seconds) / BACK));
    const share = SHARE * lean;
    const { gameCameraNode: camera, PlayerNode: hero } = Data;
    camera.setPosition(camera.x + (boss.x - hero.x) * share, camera.y + (boss.y + CHEST - hero.y) * share);
    const width = (Math.abs(boss.x - hero.x) / 2 + ROOM) / Data.cameraHalfWidth;
    Data.gameCamera.halfHeight = Data.cameraHalfHeight * (1 + lean * (Math.max(1, Math.min(WIDEST, width)) - 1));
  }

  private look(boss: Node): void {
    this.boss = boss;
    this.seconds = 0;
  }
}

const ease = (share: number): number => share * share * (3 - 2 * share);
