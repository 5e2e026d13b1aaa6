import { type Node, stopTweens, tween, type Vec2 } from "#engine";

const POP = 0.5;

/** Grows out of nothing. */
export function NodeScaleanim(node: Node, scale = 1, seconds = POP): Promise<void> {
  node.scale = 0;
  return tween(node).to(seconds, { scale }, "backOut").promise();
}

/** Slides to a point, or from there to where it stands. */
export function NodeMoveanim(node: Node, mode: 0 | 1 = 0, point: Readonly<Vec2> = { x: 0, y: 0 }, seconds = POP) {
  const goal = mode === 0 ? point : { x: node.x, y: node.y };
  if (mode === 1) node.setPosition(point.x, point.y);
  return tween(node).to(seconds, { x: goal.x, y: goal.y }, "backOut").promise();
}

/** Light that bursts open, and is gone. */
export function flare(light: Node): void {
  stopTweens(light);
  Object.assign(light, { active: true, scale: 0.4, opacity: 255 });
  tween(light)
    .to(0.45, { scale: 1.5, opacity: 0 }, "quadOut")
    .call(() => {
      light.active = false;
    })
    .start();
}
