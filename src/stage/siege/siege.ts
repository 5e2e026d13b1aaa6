import { APMap_EnemyPrefabData } from "../../data/assets/enemyPrefabs";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { switchScene } from "../../framework/scenes/SceneSwitch";
import "../../battle/collision/groups";
import { patterns } from "./patterns";
import { corpse, damageText, hpBar } from "./things";

/** Who stands for which enemy of the sheet. */
const LOOKS = new Map([
  [0, "horde/zombie_0"],
  [25, "horde/zombie_1"],
  [26, "horde/zombie_2"],
]);

/**
 * Brings what the game lacks for the defence of the wall: a chapter, the sheet of the waves, those who march in them, their
 * bars and the numbers of their wounds, and a way that leads to the wall and back to it.
 */
export function prepareSiege(): void {
  Config.config_BPChapter = [{ mapPath: "", bgm: "Kelm/Kelm_bgm_001" }];
  Data.currChapterIndex = 0;
  AssetLoader_Kelm.GetTF2_JsonData = async () => ({ EnemyTF2: patterns });
  AssetLoader_Kelm.toTFSceneForMorePlay = () =>
    switchScene({
      text: "重返城墙...",
      bundles: [Asset.BN_MorePlay],
      scene: Asset.APK_Scene_Game_TF2_ForMorePlay,
    });
  // these stay when a run ends
  const pools = NodePoolManager.getInstance();
  void pools.onInitNodePoolByPrefab(Asset.APK_Obj_HpBar, hpBar, 10, true);
  void pools.onInitNodePoolByPrefab(Asset.APK_UIMisc_FloatText, damageText, 10, true);
  for (const [id, look] of LOOKS) {
    const path = APMap_EnemyPrefabData.get(id)?.path;
    if (path) void pools.onInitNodePoolByPrefab(path, corpse(look), 10, true);
  }
}
