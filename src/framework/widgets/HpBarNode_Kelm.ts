import { Component, contains, type Node, type Sprite, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { hidesHero } from "./hidesHero";

/** Seconds for which what was lost can still be seen, and in which a whole bar then drains. */
const PATIENCE = 0.3;
const DRAIN = 0.2;
/** How much is left of somebody else's bar that lies over the hero or his own, and how fast that changes. */
const THIN = 60;
const HASTE = 15;
/** From the hero's feet to above his own bar, and from his middle to its ends. */
const HERO = { height: 320, halfWidth: 100 };

/** A bar of health that follows its owner through the arena. */
export class HpBarNode_Kelm extends Component {
  fillBar!: Sprite;
  /** Behind the health: what was just lost. */
  tempBar: Sprite | null = null;

  targetNode: Node | null = null;
  offset: Vec2 = { x: 0, y: 0 };
  /** Seconds on the bar's own clock, now and at the last blow. */
  timer = 0;
  lastUpdateTime = 0;
  private opacity = 255;

  /** Returns the function that takes the share of health left. */
  onInitHpBar(target: Node, offset: Vec2): (share: number) => void {
    this.targetNode = target;
    this.offset = offset;
    this.node.opacity = 0;
    this.follow(target);
    if (this.tempBar) this.tempBar.fillRange = 1;
    return this.onRefreshFillBar;
  }

  /** Only a blow is waited for; health that comes back does so in every frame. */
  readonly onRefreshFillBar = (share: number): void => {
    if (share < this.fillBar.fillRange) this.lastUpdateTime = this.timer;
    this.fillBar.fillRange = share;
  };

  override lateUpdate(dt: number): void {
    const { node, targetNode, tempBar } = this;
    this.timer += dt;
    if (!targetNode) return;
    this.follow(targetNode);
    const isInTheWay =
      targetNode !== Data.PlayerNode && hidesHero(node, HERO.halfWidth + this.fillBar.node.width / 2, HERO.height);
    const goal = isInTheWay ? THIN : 255;
    this.opacity += (goal - this.opacity) * Math.min(1, HASTE * dt);
    node.opacity = contains(Data.RenderRect, node.x, node.y) ? this.opacity : 0;
    if (tempBar) this.drain(tempBar, dt);
  }

  private follow({ x, y }: Node): void {
    this.node.setPosition(x + this.offset.x, y + this.offset.y);
  }

  private drain(lost: Sprite, dt: number): void {
    const { fillRange: share } = this.fillBar;
    if (share > 0 && this.timer <= this.lastUpdateTime + PATIENCE) return;
    lost.fillRange = Math.max(share, lost.fillRange - dt / DRAIN);
  }
}
