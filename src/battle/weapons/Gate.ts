import { type Node, stopTweens, tween } from "#engine";
import { PlayerShot } from "./PlayerShot";

/** Seconds in which it opens, and in which it fades. */
const OPENING = 0.2;
const FADING = 0.2;

/** A gate in the air, out of which something comes as soon as it is open. */
export abstract class Gate extends PlayerShot {
  sprite!: Node;
  /** Seconds for which it has been open, and for which it stays so. */
  timer = 0;
  lifeTime = 0;

  onInit(lifeTime: number, onShowFunc: () => void): void {
    const { sprite } = this;
    // its time begins when it is open
    this.timer = this.lifeTime = lifeTime;
    stopTweens(sprite);
    sprite.scale = 0;
    sprite.opacity = 255;
    tween(sprite)
      .to(OPENING, { scale: 1 })
      .call(() => {
        this.timer = 0;
        onShowFunc();
      })
      .start();
  }

  /** It fades first. */
  override onRecovery(): void {
    stopTweens(this.sprite);
    tween(this.sprite)
      .to(FADING, { opacity: 0 })
      .call(() => super.onRecovery())
      .start();
  }

  protected override fly(dt: number): void {
    if (this.timer >= this.lifeTime) return;
    this.timer += dt;
    if (this.timer >= this.lifeTime) this.onRecovery();
  }
}
