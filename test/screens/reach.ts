import { Button, input, type Node, type Rect, ScrollView, Sprite, TOUCH_START, view } from "#engine";
import type { Headless } from "#engine/headless";
import { isSeen } from "#engine/input/is-seen";

type Screen = Parameters<typeof view.setScreen>;

const covered = (top: number, bottom: number) => ({ top, bottom, left: 0, right: 0 });

/** Phones and tablets: as much of them as the game takes, and what their notches and bars cover of it. */
const SCREENS = {
  "a small phone": [360, 640],
  "a phone with notch and bar": [390, 844, covered(47, 34)],
  "the tallest phone": [360, 840, covered(30, 20)],
  "a phone on its side": [293, 390, covered(0, 21)],
  "a tablet": [768, 1024, covered(24, 20)],
} satisfies Record<string, Screen>;

type Shape = keyof typeof SCREENS;
export const shapes = Object.keys(SCREENS) as Shape[];

export const holdAs = (shape: Shape): void => view.setScreen(...(SCREENS[shape] as Screen));

/** Names all buttons in sight that a finger can't reach: below notches and bars, outside the screen, or under other things. */
export async function outOfReach(game: Headless, root: Node): Promise<string[]> {
  const faults: string[] = [];
  for (const { node } of root.getComponentsInChildren(Button)) {
    if (!node.isActive || !isSeen(node) || isTaken(node)) continue;
    await bringIntoSight(game, node);
    const box = node.getWorldBox(false);
    // what is as broad as the screen closes a dialog
    if (box.width === 0 || box.height === 0 || box.width > 0.9 * view.width) continue;
    const covered = coveredOf(box);
    if (covered) faults.push(`${pathOf(node)}: ${covered}`);
    else if (!answers(node, box)) faults.push(`${pathOf(node)}: lies under something`);
  }
  return faults;
}

/** Scenery was drawn for screens as broad as this; light and paper of the kit may end anywhere. */
const DRAWN = 940;

/** Names all scenery in sight that ends before a side of the screen. */
export function bareSides(root: Node): string[] {
  return root.getComponentsInChildren(Sprite).flatMap(({ node, frame }) => {
    if (frame.startsWith("ui/") || !node.isActive || !isSeen(node)) return [];
    const { x, width } = node.getWorldBox(false);
    const bare = Math.max(x + view.width / 2, view.width / 2 - x - width);
    return width >= DRAWN && bare > 1 ? [`${frame}: ends ${Math.round(bare)} before the side`] : [];
  });
}

/** How far it reaches beyond the free part of the screen. */
function coveredOf({ x, y, width, height }: Rect): string {
  const { top, bottom, left, right } = view.safe;
  const beyond = {
    left: left - view.width / 2 - x,
    right: x + width + right - view.width / 2,
    below: bottom - view.height / 2 - y,
    above: y + height + top - view.height / 2,
  };
  const sides = Object.entries(beyond).filter(([, by]) => by > 8);
  return sides.map(([side, by]) => `${Math.round(by)} ${side}`).join(", ");
}

/** What was taken already may lie below a cover of its own. */
function isTaken({ parent }: Node): boolean {
  if (!parent) return false;
  return parent.children.some(({ name, active }) => active && /^(click|video)bg$/.test(name)) || isTaken(parent);
}

/** Whether a finger in the middle of the button finds it. */
function answers(node: Node, { x, y, width, height }: Rect): boolean {
  let isHeard = false;
  const hear = (): void => {
    isHeard = true;
  };
  node.on(TOUCH_START, hear);
  input.begin(7, x + width / 2, y + height / 2);
  input.cancel(7);
  node.off(TOUCH_START, hear);
  return isHeard;
}

/** Lists are drawn until the button is in the middle of their window, or at their end. */
async function bringIntoSight(game: Headless, node: Node): Promise<void> {
  for (let at = node.parent; at; at = at.parent) {
    const scroll = at.getComponent(ScrollView);
    if (!scroll?.content.contains(node)) continue;
    const room = (scroll.content.parent as Node).getWorldBox(false);
    const all = scroll.content.getWorldBox(false);
    const own = node.getWorldBox(false);
    const share = (side: "x" | "y", length: "width" | "height"): number => {
      const over = all[length] - room[length];
      const middle = own[side] + own[length] / 2 - all[side] - room[length] / 2;
      return over <= 0 ? 0 : Math.max(0, Math.min(1, middle / over));
    };
    scroll.scrollTo(scroll.vertical ? { y: share("y", "height") } : { x: share("x", "width") });
    await game.step();
  }
}

function pathOf(node: Node): string {
  const names: string[] = [];
  for (let at: Node | null = node; at?.parent; at = at.parent) names.unshift(at.name);
  return names.slice(-3).join("/");
}
