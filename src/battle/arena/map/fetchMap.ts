import type { Prefab } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../../../framework/assets/AssetLoader_Kelm";
import { gameResMag } from "../../../framework/assets/GameResMag";
import { picturesOf, type Scenery } from "./sceneries";

/** Fetches a map, and all that a scenery adds to it, so that nothing of it comes late. */
export async function fetchMap(mapPath: string, scenery?: Scenery | null): Promise<Prefab | null> {
  const pictures = scenery ? picturesOf(scenery) : [];
  const [map] = await Promise.all([
    AssetLoader_Kelm.getMapPrefab(mapPath),
    ...pictures.map((key) => gameResMag.getSpriteFrame(Asset.BN_CommonGame, key)),
  ]);
  return map;
}
