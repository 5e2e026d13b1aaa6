import type { Node } from "#engine";
import type { ItemType_Kelm } from "../data/Enums_Kelm";
import { counters } from "../framework/items/counters";

/** Icons that fly. */
const MOST = 6;

/** Something that the player was given flies to its counter, if that is on the screen, and is counted there. */
export async function flyHome(icon: Node, itemId: ItemType_Kelm, count: number): Promise<void> {
  const counter = counters.get(itemId);
  if (!counter) return;
  await globalThis.floatItemsUtils_Kelm?.playCollectItemAnim(icon, icon, counter.goal, Math.min(MOST, count));
  if (counter.isValid) counter.receive(count);
}

/** For what was given without the dialog of rewards: it is seen on its way, and on its counter when it is there. */
export function updateItemValue(icon: Node, itemId: ItemType_Kelm, count: number): void {
  counters.get(itemId)?.expectMore(count);
  void flyHome(icon, itemId, count);
}
