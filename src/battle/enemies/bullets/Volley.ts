import { type Node, Presence } from "#engine";

/**
 * The bullets of one cast, or whoever else was sent out by it, for as long as they are out. A bullet that went back to its
 * pool, and may serve somebody else by now, hears nothing more.
 */
export class Volley {
  private readonly bullets: Presence[] = [];

  add(node: Node): void {
    this.bullets.push(new Presence(node));
  }

  clear(): void {
    this.bullets.length = 0;
  }

  emit(event: string): void {
    for (const bullet of this.bullets) if (bullet.isHere) bullet.node.emit(event);
  }

  /** Whether one of them is left. */
  get isOut(): boolean {
    return this.bullets.some(({ isHere }) => isHere);
  }
}
