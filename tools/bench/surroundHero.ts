import { assets } from "#engine";
import { Headless } from "#engine/headless";
import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { Player_Kelm } from "../../src/battle/hero/Player_Kelm";
import { beginFight, enterBattle, isReady } from "../../src/battle/practice/practice";
import { registerBundles } from "../../src/bundles";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { EnemyConfigMap } from "../../src/data/enemies/EnemyConfigMap";
import type { EnemyConfigRow } from "../../src/data/enemies/EnemyConfigRow";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { LocalDataManager_Kelm } from "../../src/framework/record/LocalDataManager_Kelm";
import { ConfigUtils_Kelm } from "../../src/framework/sheets/ConfigUtils_Kelm";
import { LocalStorageUtils } from "../../src/framework/storage/LocalStorageUtils";

const kinds = [10100, 10400, 10600, 11200, 11700].map((id) => EnemyConfigMap.get(id) as EnemyConfigRow);
const boss = EnemyConfigMap.get(30100) as EnemyConfigRow;

/** A battle without a screen in which 150 enemies and a boss surround an unarmed hero who walks in circles. */
export async function surroundHero(): Promise<Headless> {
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
  beginFight({ steer: (seconds) => ({ x: Math.cos(seconds / 2), y: Math.sin(seconds / 2) }) });
  Data.PlayerNode.getComponent(Player_Kelm)?.onRecoveryAllWepaon();
  Data.PlayerGamingInfo.maxHp = 1e12;
  Data.PlayerCurrHp = 1e12;
  const horde = EnemyManager_Kelm.ins;
  horde.list_EnemyGenerateData.length = 0;
  const bring = (row: EnemyConfigRow, i: number): void => {
    const at = { x: 60 * Math.sqrt(i) * Math.cos(2.4 * i), y: 100 * Math.sqrt(i) * Math.sin(2.4 * i) };
    void horde.onTryGenerateEnemy_normal(row, { enemyLv: 1e6, isGroup: false }, at);
  };
  for (const row of [boss, ...kinds]) bring(row, 40);
  await game.step(5);
  for (let i = 0; horde.getEnemyCount() < 150; i++) bring(kinds[i % kinds.length] as EnemyConfigRow, i + 4);
  return game;
}
