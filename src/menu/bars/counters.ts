import type { Node } from "#engine";
import type { ItemType_Kelm } from "../../data/Enums_Kelm";

/** Where on the screen the player sees how much he has of something: what he gets flies there. */
export const counters = new Map<ItemType_Kelm, Node>();
