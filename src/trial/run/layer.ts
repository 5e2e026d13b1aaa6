import type { ItemCount } from "../../data/sheetRows";
import { itemsOf } from "../../framework/items/itemsOf";
import { loadLayers } from "../layers";

/** What a layer brings, whenever it is won, and when it is lost. */
export interface LayerRewards {
  won: ItemCount[];
  lost: ItemCount[];
}

/** The tower changes its ground every five layers. */
const arenas = ["map_000", "map_001", "map_002", "map_003"] as const;
const LAYERS_EACH = 5;

export const arenaOf = (layer: number): string =>
  arenas[Math.floor((layer - 1) / LAYERS_EACH) % arenas.length] ?? arenas[0];

/** A layer of which nothing is known can be fought all the same, for nothing. */
export async function rewardsOf(layer: number): Promise<LayerRewards> {
  const row = (await loadLayers()).find((one) => one.layer === layer);
  return { won: itemsOf(row?.repeatReward ?? []), lost: itemsOf(row?.failReward ?? []) };
}
