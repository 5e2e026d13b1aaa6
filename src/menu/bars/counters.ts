import type { ItemType_Kelm } from "../../data/Enums_Kelm";
import type { CurrencyBar } from "./CurrencyBar";

/** Where on the screen the player sees how much he has of something: what he gets flies there. */
export const counters = new Map<ItemType_Kelm, CurrencyBar>();
