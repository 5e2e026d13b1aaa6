import type { Node } from "../core/node";
import { isSeen } from "./is-seen";

/** Two taps no further apart than this, in design pixels, fall on the same place. */
const NEAR = 80;
/** Seconds that something has to lie under a finger before a tap there can be meant for it. */
const NOTICED = 0.7;

interface Thing {
  readonly node: Node;
  readonly wakes: number;
  readonly isShown: boolean;
}

/** The place of the last tap, and for how long what lies there has been as it is. */
export class LastTap {
  /** What takes touches there, from the top down. */
  private readonly things: Thing[] = [];
  /** Whatever was there when the finger came, it was meant for. */
  private seconds = Number.POSITIVE_INFINITY;
  /** Since a finger was lifted there. */
  private rest = 0;
  private met = 0;
  /** They let touches through. */
  private openNodes: readonly Node[] = [];
  /** It has kept the last touch from what lies below. */
  private keeper: Node | undefined;

  constructor(
    public x: number,
    public y: number,
  ) {}

  /** Another one has fallen on the same thing, not quite at the same place. */
  moveTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  isNear(x: number, y: number): boolean {
    return Math.hypot(x - this.x, y - this.y) <= NEAR;
  }

  /** What lies there has come since the last tap, too short a time ago to be tapped on purpose. */
  get isNews(): boolean {
    return this.seconds < NOTICED;
  }

  get isRecent(): boolean {
    return this.rest < NOTICED;
  }

  /** Looks again after so many seconds. `search` names all that takes touches there, until something keeps them. */
  look(search: (meet: (node: Node) => boolean) => void, dt: number): void {
    this.seconds += dt;
    this.rest += dt;
    this.met = 0;
    search(this.meet);
    if (this.things.length === this.met) return;
    this.things.length = this.met;
    this.seconds = 0;
  }

  /**
   * A finger has come down, and what it found there is no news for the next one. True if it came through something that
   * has only just kept the finger.
   */
  learn(search: (meet: (node: Node) => boolean) => void, openNodes: readonly Node[]): boolean {
    const { seconds, keeper, isRecent } = this;
    this.openNodes = openNodes;
    this.rest = 0;
    this.look(search, 0);
    this.seconds = seconds;
    this.keeper = this.things.at(-1)?.node;
    if (this.keeper && openNodes.includes(this.keeper)) this.keeper = undefined;
    return isRecent && keeper !== undefined && openNodes.includes(keeper);
  }

  /** Something has changed its meaning; without a node, everything has. */
  renew(node?: Node): void {
    if (!node || this.things.some((thing) => thing.node === node)) this.seconds = 0;
  }

  private readonly meet = (node: Node): boolean => {
    const known = this.things[this.met];
    const isShown = isSeen(node);
    if (known?.node !== node || known.wakes !== node.wakes || known.isShown !== isShown) {
      this.things[this.met] = { node, wakes: node.wakes, isShown };
      this.seconds = 0;
    }
    this.met++;
    return !this.openNodes.includes(node);
  };
}
