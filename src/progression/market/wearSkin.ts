import { Button, Label, type Node } from "#engine";

/** On paper, bright words with an outline cannot be read. */
const INK = { color: 0x4a2a12, outline: 0 };

/** How the words of a button look on red, for which they were written. */
const bright = new WeakMap<Label, typeof INK>();

/** Gives a button another look: red calls for a tap, paper doesn't. */
export function wearSkin(node: Node, skin: "red" | "paper"): void {
  const button = node.getComponent(Button);
  const pressedFrame = `ui/btn_${skin}_down`;
  if (!button?.picture || button.pressedFrame === pressedFrame) return;
  button.pressedFrame = pressedFrame;
  button.picture.frame = `ui/btn_${skin}`;
  for (const label of node.getComponentsInChildren(Label)) {
    const own = bright.get(label) ?? { color: label.node.color, outline: label.outline };
    bright.set(label, own);
    const { color, outline } = skin === "red" ? own : INK;
    label.node.color = color;
    label.outline = outline;
  }
}
