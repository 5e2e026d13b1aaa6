import { type Easing, easings, type Vec2 } from "#engine";
import { EnemyBullet } from "./EnemyBullet";
import type { Telegraph } from "./Telegraph";

/** How a throw differs from the usual one. */
interface ReverseSettings {
  /** Seconds that it stays out there. */
  duration?: number;
  lauchFun?: Easing;
  returnFunc?: Easing;
}

/** Size of what grows on its way, when it leaves. */
const SMALL = 0.3;

enum State {
  Launch,
  Stay,
  Return,
}

/** Flies out and comes back to where it was thrown, whoever stands in its way. */
export class EnemyBullet_Reverse_Kelm extends EnemyBullet {
  /** So far from whoever threw it, it has its full size; 0 if it has it at once. */
  fullAt = 0;
  /** Its way, which is seen on the ground until it is back. */
  way: Telegraph | null = null;
  private state = State.Launch;
  private timer = 0;
  private moveTime = 1;
  private duration = 0;
  private launchEase: Easing = easings.quadOut;
  private returnEase: Easing = easings.fade;
  private readonly source: Vec2 = { x: 0, y: 0 };
  private readonly target: Vec2 = { x: 0, y: 0 };

  onInit(
    key: string,
    power: number,
    direction: Readonly<Vec2>,
    distance: number,
    moveTime: number,
    { duration = 0, lauchFun = easings.quadOut, returnFunc = easings.fade }: ReverseSettings = {},
  ): void {
    this.begin(power, key);
    const { x, y } = this.node;
    Object.assign(this.source, { x, y });
    Object.assign(this.target, { x: x + direction.x * distance, y: y + direction.y * distance });
    this.moveTime = moveTime;
    this.duration = duration;
    this.launchEase = lauchFun;
    this.returnEase = returnFunc;
    this.enter(State.Launch);
    this.grow();
  }

  protected act(dt: number): void {
    this.timer += dt;
    const { state, source, target, timer, moveTime } = this;
    if (state === State.Stay) {
      if (timer >= this.duration) this.enter(State.Return);
      return;
    }
    const share = Math.min(1, timer / moveTime);
    if (state === State.Launch) this.goBetween(source, target, this.launchEase(share));
    else this.goBetween(target, source, this.returnEase(share));
    if (share < 1) return;
    if (state === State.Launch) this.enter(State.Stay);
    else this.onRecovery();
  }

  protected override cleanUp(): void {
    this.way?.onRecovery();
    this.way = null;
  }

  private enter(state: State): void {
    this.state = state;
    this.timer = 0;
  }

  private goBetween(from: Readonly<Vec2>, to: Readonly<Vec2>, share: number): void {
    this.node.setPosition(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    this.grow();
  }

  private grow(): void {
    const { node, source, fullAt } = this;
    if (fullAt === 0) return;
    const far = Math.hypot(node.x - source.x, node.y - source.y);
    node.scale = Math.min(1, SMALL + (1 - SMALL) * (far / fullAt));
  }
}
