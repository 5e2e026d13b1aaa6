import type { Marks } from "../core/marks";
import type { Node } from "../core/node";
import { instantiate, type Prefab } from "../markup/prefab";
import { Arranger } from "./arranger";

/**
 * The content of a scroll view as a list of any length, in one or several columns. Only what is in view exists as
 * nodes; an item that leaves on one side comes back on the other with new data.
 */
export class ListView extends Arranger {
  /** One item; all have its root's size. */
  item!: Prefab;
  columns = 1;
  spacingX = 0;
  spacingY = 0;
  paddingTop = 0;
  paddingBottom = 0;
  private count = 0;
  private fill: (node: Node, index: number) => void = () => {};
  private isStale = false;
  /** Nodes in use, by the index of what they show. */
  private readonly shown = new Map<number, Node>();
  private readonly idle: Node[] = [];

  /** Shows the entries; `fill` writes one into a node, which may have shown another before. */
  show<T>(entries: readonly T[], fill: (node: Node, entry: T, index: number) => void): void {
    this.count = entries.length;
    this.fill = (node, index) => fill(node, entries[index] as T, index);
    this.refill();
  }

  /** Writes the entries in view anew, after their data have changed. */
  refill(): void {
    if (!this.isLoaded) return;
    this.isStale = true;
    this.arrange();
    this.isStale = false;
  }

  /** The node that shows an entry, if it is in view. */
  find(index: number): Node | null {
    return this.shown.get(index) ?? null;
  }

  protected measure(into: Marks): void {
    const { node } = this;
    into.push(this.count, node.y, node.width, node.parent?.height ?? 0);
  }

  protected place(): void {
    const { node, columns } = this;
    const { width, height } = this.count > 0 ? this.sample : node;
    const pitch = height + this.spacingY;
    const rows = Math.ceil(this.count / columns);
    node.height = Math.max(0, rows * pitch - this.spacingY) + this.paddingTop + this.paddingBottom;

    const [first, end] = this.findView(pitch);
    for (const [index, item] of this.shown) {
      if (index >= first && index < end) continue;
      this.shown.delete(index);
      this.idle.push(item);
    }
    const left = (0.5 - node.anchorX) * node.width - ((columns - 1) / 2) * (width + this.spacingX);
    const top = (1 - node.anchorY) * node.height - this.paddingTop - height / 2;
    for (let i = first; i < end; i++) {
      const column = i % columns;
      const item = this.showAt(i);
      item.x = left + column * (width + this.spacingX) + (item.anchorX - 0.5) * width;
      item.y = top - ((i - column) / columns) * pitch + (item.anchorY - 0.5) * height;
    }
    for (const item of this.idle) item.active = false;
  }

  /** Indices of the first entry in view and of the one behind the last. */
  private findView(pitch: number): [number, number] {
    const { node, columns } = this;
    const { parent } = node;
    if (!parent) return [0, 0];
    const above = node.y + (1 - node.anchorY) * node.height - (1 - parent.anchorY) * parent.height - this.paddingTop;
    const first = Math.max(0, Math.floor(above / pitch)) * columns;
    const end = Math.max(0, Math.ceil((above + parent.height) / pitch)) * columns;
    return [first, Math.min(end, this.count)];
  }

  private showAt(index: number): Node {
    const known = this.shown.get(index);
    const item = known ?? this.idle.pop() ?? this.make();
    if (known && !this.isStale) return item;
    item.active = true;
    this.shown.set(index, item);
    this.fill(item, index);
    return item;
  }

  private make(): Node {
    const item = instantiate(this.item);
    this.node.addChild(item);
    return item;
  }

  /** Any item, for its size. */
  private get sample(): Node {
    const [item = this.idle[0]] = this.shown.values();
    if (item) return item;
    const made = this.make();
    this.idle.push(made);
    return made;
  }
}
