import type { Node } from "#engine";

/** Somebody or something on the field, as long as it is there. */
export interface Sent {
  node: Node;
  /** A node that was woken since then is somebody else's. */
  wakes: number;
}

/**
 * The bullets of one cast, or whoever else was sent out by it, for as long as they are out. A bullet that went back to its pool, and may serve somebody else
 * by now, hears nothing more.
 */
export class Volley {
  private readonly bullets: Sent[] = [];

  add(node: Node): void {
    this.bullets.push(remember(node));
  }

  clear(): void {
    this.bullets.length = 0;
  }

  emit(event: string): void {
    for (const bullet of this.bullets) if (isStillOut(bullet)) bullet.node.emit(event);
  }

  /** Whether one of them is left. */
  get isOut(): boolean {
    return this.bullets.some(isStillOut);
  }
}

export const remember = (node: Node): Sent => ({ node, wakes: node.wakes });

export const isStillOut = ({ node, wakes }: Sent): boolean => node.isActive && node.wakes === wakes;
