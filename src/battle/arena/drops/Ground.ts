import { Component, contains, drawWhole, type Node, type Painter, Sprite, type SpriteFrame } from "#engine";
import type { DropItemType as Drop } from "../../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { duskAt } from "../depth/gloom";
import { Daylight } from "../map/Daylight";
import type { BaseDropItem_Kelm } from "./BaseDropItem_Kelm";
import { breathAt } from "./breath";

/**
 * Where pickups lie until something draws them to the hero. Gems lie there by the hundred, always behind whoever stands
 * among them: the ground itself draws them all, and their nodes are out of the scene until they fly.
 */
export class Ground extends Component {
  private readonly items: BaseDropItem_Kelm[] = [];
  private readonly xs: number[] = [];
  private readonly ys: number[] = [];
  /** The pictures of gems; whatever else lies there has its node in the scene. */
  private readonly gems: (SpriteFrame | null)[] = [];
  private readonly edges = { left: 0, right: 0, bottom: 0, top: 0 };

  put(item: BaseDropItem_Kelm): void {
    const { node, showNode, isGem } = item;
    const gem = isGem ? (showNode.getComponent(Sprite)?.spriteFrame ?? null) : null;
    this.items.push(item);
    this.xs.push(node.x);
    this.ys.push(node.y);
    this.gems.push(gem);
    if (gem) node.detach();
  }

  /** Everything goes back into the scene. */
  clear(): void {
    for (let i = this.items.length - 1; i >= 0; i--) this.lift(i);
  }

  /** Sends all that lie within a squared distance to the hero, but for some kinds. */
  send(hero: Node, reachSqr: number, speed: number, ignored?: ReadonlySet<Drop>): void {
    const { items, xs, ys } = this;
    for (let i = xs.length - 1; i >= 0; i--) {
      const dx = (xs[i] as number) - hero.x;
      const dy = (ys[i] as number) - hero.y;
      if (dx * dx + dy * dy > reachSqr) continue;
      const item = items[i] as BaseDropItem_Kelm;
      if (ignored?.has(item.dropItemId)) continue;
      this.lift(i);
      item.onSetFlyTarget(hero, speed);
    }
  }

  override paint(painter: Painter): void {
    const { xs, ys, gems } = this;
    painter.tintAll(Daylight.onFigures);
    for (let i = 0; i < xs.length; i++) {
      const gem = gems[i];
      if (gem && contains(Data.RenderRect, xs[i] as number, ys[i] as number)) {
        this.draw(painter, gem, xs[i] as number, ys[i] as number);
      }
    }
  }

  private draw(painter: Painter, gem: SpriteFrame, x: number, y: number): void {
    const { edges } = this;
    const breath = breathAt(x, y);
    const halfWidth = (gem.width / 2) * (1 - breath / 2);
    const halfHeight = (gem.height / 2) * (1 + breath);
    edges.left = x - halfWidth;
    edges.right = x + halfWidth;
    edges.bottom = y - halfHeight;
    edges.top = y + halfHeight;
    painter.dye(duskAt(x, y));
    painter.use(gem.texture);
    drawWhole(painter, gem, edges);
  }

  /** The last one moves into the gap. */
  private lift(place: number): void {
    const { node } = this.items[place] as BaseDropItem_Kelm;
    if (this.gems[place]) {
      node.opacity = 255;
      Data.GameObjNode.addChild(node);
    }
    fill(this.items, place);
    fill(this.xs, place);
    fill(this.ys, place);
    fill(this.gems, place);
  }
}

function fill<T>(list: T[], place: number): void {
  const last = list.pop() as T;
  if (place < list.length) list[place] = last;
}
