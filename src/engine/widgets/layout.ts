import type { Marks } from "../core/marks";
import type { Node } from "../core/node";
import { Arranger } from "./arranger";

/** Where the free space of a line goes: behind it, to both sides, or before it. */
const SHARES = { start: 0, center: 0.5, end: 1 };

/** Sums of sizes may miss the width of a line by a hair. */
const HAIR = 0.01;

interface Line {
  nodes: Node[];
  width: number;
  height: number;
}

/**
 * Lays out its node's active children in their order: in a row, in a column, or in rows that break at the node's width.
 * A row sets only x, a column only y. Sizes count as they are, whatever the scale: a pulsing button moves nobody.
 */
export class Layout extends Arranger {
  type: "row" | "column" | "grid" = "row";
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Place of each row in the node's width, or of a column in its height. */
  align: keyof typeof SHARES = "start";
  /** The node takes the size of its content: a row its width, a column and a grid their height. */
  fitToContent = true;

  protected place(): void {
    const { node, type } = this;
    const lines = this.breakLines();
    if (this.fitToContent) {
      if (type === "row") node.width = (lines[0]?.width ?? 0) + this.paddingLeft + this.paddingRight;
      else node.height = this.heightOf(lines) + this.paddingTop + this.paddingBottom;
    }
    const inset = type === "column" ? (this.innerHeight - this.heightOf(lines)) * SHARES[this.align] : 0;
    let top = (1 - node.anchorY) * node.height - this.paddingTop - inset;
    for (const line of lines) {
      if (type !== "row") for (const child of line.nodes) centerIn(child, top, line.height);
      if (type !== "column") this.placeLine(line);
      top -= line.height + this.spacingY;
    }
  }

  protected measure(into: Marks): void {
    const { node } = this;
    into.push(this.spacingX, this.spacingY, this.paddingLeft, this.paddingRight, this.paddingTop, this.paddingBottom);
    into.push(node.width, node.height, node.anchorX, node.anchorY, SHARES[this.align]);
    // whoever leaves and comes back in the same frame stands elsewhere
    into.push(node.orders);
    for (const child of node.children) {
      if (isShown(child)) into.push(child.id, child.width, child.height, child.anchorX, child.anchorY);
    }
  }

  private get innerWidth(): number {
    return this.node.width - this.paddingLeft - this.paddingRight;
  }

  private get innerHeight(): number {
    return this.node.height - this.paddingTop - this.paddingBottom;
  }

  private heightOf(lines: readonly Line[]): number {
    return lines.reduce((sum, line) => sum + line.height, Math.max(0, lines.length - 1) * this.spacingY);
  }

  private breakLines(): Line[] {
    const lines: Line[] = [];
    const limit = { row: Number.POSITIVE_INFINITY, column: 0, grid: this.innerWidth + HAIR }[this.type];
    let line: Line | null = null;
    for (const child of this.node.children) {
      if (!isShown(child)) continue;
      const width: number = line ? line.width + this.spacingX + child.width : child.width;
      if (line && width <= limit) {
        line.nodes.push(child);
        line.width = width;
        line.height = Math.max(line.height, child.height);
      } else {
        line = { nodes: [child], width: child.width, height: child.height };
        lines.push(line);
      }
    }
    return lines;
  }

  private placeLine({ nodes, width }: Line): void {
    const { node } = this;
    const free = this.innerWidth - width;
    let left = -node.anchorX * node.width + this.paddingLeft + free * SHARES[this.align];
    for (const child of nodes) {
      child.x = left + child.anchorX * child.width;
      left += child.width + this.spacingX;
    }
  }
}

const isShown = (child: Node): boolean => child.active && child.isValid;

/** Puts a node in the middle of its line's height. */
function centerIn(node: Node, top: number, height: number): void {
  node.y = top - (height + node.height) / 2 + node.anchorY * node.height;
}
