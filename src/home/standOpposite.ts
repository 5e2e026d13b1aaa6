import type { Node } from "#engine";

/** From one range onto another, both around 0. */
const spread = (value: number, from: number, to: number): number => (from === 0 ? 0 : (value / from) * to);

/** Puts a panel at the height of the thing that it explains and on the other side of the area, always inside it. */
export function standOpposite(panel: Node, thing: Node, area: Node): void {
  const { x, y } = area.toLocal(thing.worldX, thing.worldY);
  panel.setPosition(
    spread(-x, area.width, area.width - panel.width),
    spread(y, area.height, area.height - panel.height),
  );
}
