import { BlockInput, director, Node, TOUCH_END, view } from "#engine";

/** Lets no touch through to the game any more, whatever scene comes. */
export function coverScreen(onTouch?: () => void): void {
  const cover = new Node("cover");
  cover.width = view.width;
  cover.height = view.height;
  cover.addComponent(BlockInput);
  if (onTouch) cover.on(TOUCH_END, onTouch);
  director.scene?.addChild(cover);
  director.keep(cover);
}

export function reloadPage(): void {
  globalThis.location?.reload();
}
