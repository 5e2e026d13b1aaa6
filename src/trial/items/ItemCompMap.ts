import type { BaseBackpackItem_BP_Kelm } from "./BaseBackpackItem_BP_Kelm";

/** What each item does on the hero; every class puts itself here. The purse does nothing there. */
export const ItemCompMap = new Map<number, (new () => BaseBackpackItem_BP_Kelm) | null>([[250, null]]);
