import { Button, type Node } from "#engine";

/** Gives a button another look: red calls for a tap, paper doesn't. */
export function wearSkin(node: Node, skin: "red" | "paper"): void {
  const button = node.getComponent(Button);
  const pressedFrame = `ui/btn_${skin}_down`;
  if (!button?.picture || button.pressedFrame === pressedFrame) return;
  button.pressedFrame = pressedFrame;
  button.picture.frame = `ui/btn_${skin}`;
}
