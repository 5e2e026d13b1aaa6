import { Collider, Component, type Node, type Painter } from "#engine";

const COLOR = 0xb8402f;
/** Sides that a circle is drawn with. */
const SIDES = 32;

/** Draws a line round every collider of a subtree. Its own node stands at the world's origin. */
export class Outlines extends Component {
  subject!: Node;
  lineWidth = 2;

  override paint(painter: Painter): void {
    painter.usePlain();
    painter.dye(COLOR);
    for (const collider of this.subject.getComponentsInChildren(Collider)) {
      if (!collider.isRunning) continue;
      collider.refresh();
      const { outline, circle } = collider;
      if (outline) {
        for (let i = 0; i < outline.length; i += 2) {
          const next = (i + 2) % outline.length;
          this.line(painter, outline[i] ?? 0, outline[i + 1] ?? 0, outline[next] ?? 0, outline[next + 1] ?? 0);
        }
      } else if (circle) {
        const { x, y, radius } = circle;
        for (let i = 0; i < SIDES; i++) {
          const a = (i / SIDES) * Math.PI * 2;
          const b = ((i + 1) / SIDES) * Math.PI * 2;
          this.line(
            painter,
            x + Math.cos(a) * radius,
            y + Math.sin(a) * radius,
            x + Math.cos(b) * radius,
            y + Math.sin(b) * radius,
          );
        }
      }
    }
  }

  private line(painter: Painter, x0: number, y0: number, x1: number, y1: number): void {
    const k = this.lineWidth / 2 / Math.max(1, Math.hypot(x1 - x0, y1 - y0));
    const sideX = (y0 - y1) * k;
    const sideY = (x1 - x0) * k;
    painter.corner(x0 - sideX, y0 - sideY, 0, 0);
    painter.corner(x1 - sideX, y1 - sideY, 0, 0);
    painter.corner(x1 + sideX, y1 + sideY, 0, 0);
    painter.corner(x0 + sideX, y0 + sideY, 0, 0);
  }
}
