import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import type { Reward } from "../data/sheetRows";
import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";

/** What a layer of the tower brings. */
export interface TrialLayer {
  layer: number;
  /** Once for ever. */
  passReward: readonly Reward[];
  /** For each victory. */
  repeatReward: readonly Reward[];
  /** For a defeat, before it is halved for those that went before. */
  failReward: readonly Reward[];
}

/** Without the sheet there is nothing to win, but the tower can be fought in. */
export async function loadLayers(): Promise<readonly TrialLayer[]> {
  const sheets = (await AssetLoader_Kelm.getJsonData(Asset.APK_JsonPath_TrialConfig)) as { any: TrialLayer[] } | null;
  return sheets?.any ?? [];
}

/** What a layer brings. */
export async function getTrailGenerateData(layer: number): Promise<TrialLayer | undefined> {
  return (await loadLayers()).find((row) => row.layer === layer);
}
