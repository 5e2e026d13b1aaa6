import { Align } from "#engine";

/** Keeps a node at the edges of the screen that no notch covers; its margins are the prefab's own. */
export class WidgetOnlyTarget_SafeTop extends Align {
  override target: Align["target"] = "safe";
}
