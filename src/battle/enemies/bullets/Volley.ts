import type { Node } from "#engine";

/**
 * The bullets of one cast, for as long as they are out. A bullet that went back to its pool, and may serve somebody else
 * by now, hears nothing more.
 */
export class Volley {
  private readonly bullets: { node: Node; wakes: number }[] = [];

  add(node: Node): void {
    this.bullets.push({ node, wakes: node.wakes });
  }

  clear(): void {
    this.bullets.length = 0;
  }

  emit(event: string): void {
    for (const { node, wakes } of this.bullets) if (node.isActive && node.wakes === wakes) node.emit(event);
  }
}
