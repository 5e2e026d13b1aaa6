import type { Node, Vec2 } from "#engine";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";

/** So many enemies next to the hero are kept in order. */
const NEAREST = 10;

export const distanceSqr = (a: Readonly<Vec2>, b: Readonly<Vec2>): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

/** Which enemies can be seen, and which of them are nearest; looked up when first asked for in a frame. */
export class Sight {
  private readonly seen: Node[] = [];
  private hasLooked = false;
  /** In order of distance, and empty behind the last. */
  private readonly near: (Node | null)[] = new Array<Node | null>(NEAREST).fill(null);
  private readonly distances: number[] = new Array<number>(NEAREST).fill(0);
  private hasSorted = false;
  /** Counts as nearer than anybody else. */
  ward: Node | null = null;

  constructor(private readonly enemies: readonly Node[]) {}

  /** The frame is over. */
  refresh(): void {
    this.hasLooked = false;
    this.hasSorted = false;
  }

  clear(): void {
    this.seen.length = 0;
    this.near.fill(null);
    this.ward = null;
  }

  get onScreenEnemyArr(): readonly Node[] {
    const { seen, enemies } = this;
    if (this.hasLooked) return seen;
    this.hasLooked = true;
    seen.length = 0;
    for (const node of enemies) if (node.opacity > 0) seen.push(node);
    return seen;
  }

  get nearestEnemyArr(): readonly (Node | null)[] {
    if (this.hasSorted) return this.near;
    this.hasSorted = true;
    this.near.fill(null);
    this.distances.fill(Number.POSITIVE_INFINITY);
    const { PlayerNode: hero } = GamingData_Kelm;
    for (const node of this.onScreenEnemyArr) this.insert(node, node === this.ward ? -1 : distanceSqr(node, hero));
    return this.near;
  }

  /** Moves those who are farther one place back; the last of them drops out. */
  private insert(node: Node, distance: number): void {
    const { near, distances } = this;
    let place = NEAREST;
    while (place > 0 && distance < (distances[place - 1] as number)) place--;
    if (place === NEAREST) return;
    near.copyWithin(place + 1, place);
    distances.copyWithin(place + 1, place);
    near[place] = node;
    distances[place] = distance;
  }
}
