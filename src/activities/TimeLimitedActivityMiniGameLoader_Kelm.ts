import { Component, director, instantiate } from "#engine";
import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";
import { gameResMag } from "../framework/assets/GameResMag";
import { levelPath } from "./levelPath";
import { TimeLimitedActivityUtils_Kelm as Activities } from "./TimeLimitedActivityUtils_Kelm";

const CHOSEN = "ActivityMiniGame";

/** Brings the chosen level of an activity's small game into its scene; the level asks here where it stands. */
export class TimeLimitedActivityMiniGameLoader_Kelm extends Component {
  currActivityName = "";
  currPageIndex = 0;
  /** The level, from 1. */
  currPlayIndex = 0;

  override onLoad(): void {
    director.once(CHOSEN, this.openActivityMiniGame, this);
  }

  override onDisable(): void {
    director.off(CHOSEN, this.openActivityMiniGame, this);
  }

  /** Without its level there is nothing to do here. */
  async openActivityMiniGame(activity: string, page: number, level: number): Promise<void> {
    this.currActivityName = activity;
    this.currPageIndex = page;
    this.currPlayIndex = level;
    const prefab = await gameResMag.getPrefab(Asset.BN_TimeLimitedActivity, levelPath(activity, page, level));
    if (!this.isValid) return;
    if (prefab) this.node.addChild(instantiate(prefab), 0);
    else console.error("活动小游戏预制体加载失败");
    globalThis.waitingEndFunc?.();
    if (!prefab) void this.goBack();
  }

  restartMiniGame(): Promise<void> {
    return AssetLoader_Kelm.toActivityScene_miniGame(this.currActivityName, this.currPageIndex, this.currPlayIndex);
  }

  loadMiniGameNext(): Promise<void> {
    return AssetLoader_Kelm.toActivityScene_miniGame(this.currActivityName, this.currPageIndex, this.currPlayIndex + 1);
  }

  /** To the road of levels. */
  goBack(): Promise<void> {
    return Activities.BackTimeLimitedActivityDetail(Activities.ins.nowSelectedActivityID, this.currPageIndex);
  }
}
