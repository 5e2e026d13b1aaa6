import { instantiate, type Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../../../framework/assets/AssetLoader_Kelm";
import { gameResMag } from "../../../framework/assets/GameResMag";
import { Decor } from "./Decor";
import type { Scenery } from "./sceneries";

/** Builds a map with its scenery, as soon as all is there that will be seen of them. */
export async function fetchMap(mapPath: string, scenery: Scenery | null = null): Promise<Node | null> {
  const prefab = await AssetLoader_Kelm.getMapPrefab(mapPath);
  if (!prefab) return null;
  const map = instantiate(prefab);
  const decor = map.getComponent(Decor);
  if (!decor) return map;
  decor.scenery = scenery;
  await Promise.all(decor.pictures.map((key) => gameResMag.getSpriteFrame(Asset.BN_CommonGame, key)));
  return map;
}
