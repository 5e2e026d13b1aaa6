import { Align } from "#engine";

/** Keeps a node at the edges of the whole screen, whatever its parent is. */
export class WidgetToCanvas extends Align {
  override target: Align["target"] = "screen";
  override top: number | null = 0;
  override bottom: number | null = 0;
  override left: number | null = 0;
  override right: number | null = 0;
}
