import { fetchMap } from "../../battle/arena/map/fetchMap";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import type { ItemCount } from "../../data/sheetRows";
import { itemsOf } from "../../framework/items/itemsOf";
import { NodepoolUtils_Kelm } from "../../framework/pools/NodepoolUtils_Kelm";
import { loadLayers } from "../layers";

/** What a layer brings, whenever it is won, and when it is lost. */
export interface LayerRewards {
  won: ItemCount[];
  lost: ItemCount[];
}

/** With these every layer begins; they grow as they are used. */
const pools = [
  Asset.APK_Obj_FloatText,
  Asset.APK_EF_EnemyDia,
  Asset.APK_EF_ShopCoin,
  Asset.APK_UIEF_BP_EF_Compose,
  Asset.APK_UIEF_BP_EF_InfoUp,
  Asset.APK_EF_Buff_Burn,
  Asset.APK_EF_Buff_Slow,
  Asset.APK_EF_Buff_Stun,
  Asset.APK_EF_Buff_Freeze,
  Asset.APK_EF_Buff_MoveSpeedUp,
].map((key) => ({ key, count: 1 }));

/** The tower changes its ground every five layers. */
const arenas = ["map_000", "map_001", "map_002", "map_003"] as const;
const LAYERS_EACH = 5;

export const arenaOf = (layer: number): string =>
  arenas[Math.floor((layer - 1) / LAYERS_EACH) % arenas.length] ?? arenas[0];

/** Fetches all with which a layer begins, also long before it does. */
export async function prepareLayer(layer: number): Promise<LayerRewards> {
  const [rewards] = await Promise.all([
    rewardsOf(layer),
    fetchMap(arenaOf(layer)),
    NodepoolUtils_Kelm.onInitNodepoolArr(pools, globalThis.waitingFunc),
  ]);
  return rewards;
}

/** A layer of which nothing is known can be fought all the same, for nothing. */
async function rewardsOf(layer: number): Promise<LayerRewards> {
  const row = (await loadLayers()).find((one) => one.layer === layer);
  return { won: itemsOf(row?.repeatReward ?? []), lost: itemsOf(row?.failReward ?? []) };
}
