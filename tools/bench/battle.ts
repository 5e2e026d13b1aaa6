import { assets } from "#engine";
import { Headless } from "#engine/headless";
import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { Player_Kelm } from "../../src/battle/hero/Player_Kelm";
import type { Pilot } from "../../src/battle/practice/Autopilot";
import { beginFight, enterBattle, isReady } from "../../src/battle/practice/practice";
import { registerBundles } from "../../src/bundles";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { LocalDataManager_Kelm } from "../../src/framework/record/LocalDataManager_Kelm";
import { ConfigUtils_Kelm } from "../../src/framework/sheets/ConfigUtils_Kelm";
import { LocalStorageUtils } from "../../src/framework/storage/LocalStorageUtils";

/** A battle in which nobody comes by himself, and a hero without weapons who cannot die. */
export async function openBattle(pilot?: Pilot): Promise<Headless> {
  registerBundles();
  await Promise.all([Asset.BN_Common, Asset.BN_CommonGame, Asset.BN_VRIN].map((name) => assets.loadBundle(name)));
  const game = new Headless();
  LocalStorageUtils.storage = { getItem: () => null, setItem: () => {}, removeItem: () => {}, clear: () => {} };
  await LocalDataManager_Kelm.getInstance().onLoadData();
  LocalDataManager_Kelm.getInstance().playerData.numAdventures = 1;
  void ConfigUtils_Kelm.onLoadConfig();
  await game.until(() => ConfigUtils_Kelm.isConfigLoaded, "the sheets");
  void enterBattle({});
  await game.until(isReady, "the battle");
  beginFight(pilot);
  Data.PlayerNode.getComponent(Player_Kelm)?.onRecoveryAllWepaon();
  Data.PlayerGamingInfo.maxHp = 1e12;
  Data.PlayerCurrHp = 1e12;
  EnemyManager_Kelm.ins.list_EnemyGenerateData.length = 0;
  return game;
}
