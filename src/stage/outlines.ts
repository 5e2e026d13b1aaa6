import { Collider, type Node, type Painter, Shape } from "#engine";

const COLOR = 0xb8402f;

/** Draws a line round every collider of a subtree. Its own node stands at the world's origin. */
export class Outlines extends Shape {
  subject!: Node;
  lineWidth = 2;

  override paint(painter: Painter): void {
    this.drawing.clear();
    for (const collider of this.subject.getComponentsInChildren(Collider)) {
      if (!collider.isRunning) continue;
      collider.refresh();
      const { outline, circle } = collider;
      if (outline) this.drawing.line(outline, this.lineWidth, true);
      if (circle) this.drawing.ring(circle.x, circle.y, circle.radius, this.lineWidth);
    }
    painter.dye(COLOR);
    super.paint(painter);
  }
}
