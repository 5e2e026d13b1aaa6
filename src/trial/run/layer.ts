import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import type { ItemCount } from "../../data/sheetRows";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";

type Pairs = readonly (readonly [itemId: number, count: number])[];

/** A layer's row, as far as a run reads it. */
interface LayerRow {
  layer: number;
  repeatReward: Pairs;
  failReward: Pairs;
}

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

const toItems = (pairs: Pairs = []): ItemCount[] => pairs.map(([itemId, count]) => ({ itemId, count }));

/** A layer of which nothing is known can be fought all the same, for nothing. */
export async function rewardsOf(layer: number): Promise<LayerRewards> {
  const sheet = (await AssetLoader_Kelm.getJsonData(Asset.APK_JsonPath_TrialConfig)) as { any: LayerRow[] } | null;
  const row = sheet?.any.find((one) => one.layer === layer);
  return { won: toItems(row?.repeatReward), lost: toItems(row?.failReward) };
}
