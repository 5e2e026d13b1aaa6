import { Component, contains, type Node, type Sprite, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { MathUtils } from "../utils/MathUtils";

/** Seconds for which what was lost can still be seen, and in which a whole bar then drains. */
const PATIENCE = 0.3;
const DRAIN = 0.2;
/** What is left of a bar that lies over the hero, and how fast that changes, in shares a second. */
const VEIL = 0.25;
const HASTE = 5;
/** The hero with his own bar. */
const HERO_WIDTH = 150;
const HERO_HEIGHT = 300;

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
  private shade = 1;

  /** Returns the function that takes the share of health left. */
  onInitHpBar(target: Node, offset: Vec2): (share: number) => void {
    this.targetNode = target;
    this.offset = offset;
    this.node.opacity = 0;
    this.shade = 1;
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
    this.shade = MathUtils.approach(this.shade, this.coversHero() ? VEIL : 1, HASTE * dt);
    node.opacity = contains(Data.RenderRect, node.x, node.y) ? 255 * this.shade : 0;
    if (tempBar) this.drain(tempBar, dt);
  }

  private follow({ x, y }: Node): void {
    this.node.setPosition(x + this.offset.x, y + this.offset.y);
  }

  private coversHero(): boolean {
    const { PlayerNode: hero } = Data;
    if (this.targetNode === hero) return false;
    const height = this.node.y - hero.y;
    const reach = (this.fillBar.node.width + HERO_WIDTH) / 2;
    return height > 0 && height < HERO_HEIGHT && Math.abs(this.node.x - hero.x) < reach;
  }

  private drain(lost: Sprite, dt: number): void {
    const { fillRange: share } = this.fillBar;
    if (share > 0 && this.timer <= this.lastUpdateTime + PATIENCE) return;
    lost.fillRange = Math.max(share, lost.fillRange - dt / DRAIN);
  }
}
