import { Component, type Label, type Sprite, tween } from "#engine";

/** Something that is seen for a moment: a spark where a bullet has hit, the number of a hit, a bullet. */
export class Passing extends Component {
  icon: Sprite | null = null;
  label: Label | null = null;
}

export function burst({ node }: Passing, x: number, y: number, onEnd: () => void, size = 1): void {
  node.setPosition(x, y);
  Object.assign(node, { angle: 360 * Math.random(), scale: 0.4 * size, opacity: 255 });
  tween(node)
    .to(0.08, { scale: 0.95 * size }, "quadOut")
    .to(0.1, { scale: 1.1 * size, opacity: 0 })
    .call(onEnd)
    .start();
}

/** Jumps up, and falls a little. */
export function jump({ node, label }: Passing, text: string, isCritical: boolean, onEnd: () => void): void {
  if (label) {
    label.text = text;
    label.node.color = isCritical ? 0xffe14a : 0xffffff;
  }
  const scale = isCritical ? 1 : 0.66;
  Object.assign(node, { scale, opacity: 255 });
  tween(node)
    .to(0.3, { y: node.y + 100, scale: 1.4 * scale }, "quadIn")
    .to(0.2, { y: node.y + 80, opacity: 0 }, "quadInOut")
    .call(onEnd)
    .start();
}

/** A cloud that grows, rises and fades. */
export function puff({ node }: Passing, x: number, y: number, onEnd: () => void, size = 1): void {
  Object.assign(node, { x, y, scale: 0.5 * size, opacity: 235, angle: 40 * (Math.random() - 0.5) });
  tween(node)
    .to(0.4, { scale: 1.3 * size, opacity: 0, y: y + 40 }, "quadOut")
    .call(onEnd)
    .start();
}
