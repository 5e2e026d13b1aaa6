import { Component, director, instantiate } from "#engine";
import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { gameResMag } from "../framework/assets/GameResMag";
import { DelegateManager_Kelm as Messages } from "../framework/messages/DelegateManager_Kelm";
import { LevelCtrl_ElasticKnife } from "../games/elasticKnife/LevelCtrl_ElasticKnife";
import { Goal } from "./quests";
import { TimeLimitedActivityUtils_Kelm as Activities } from "./TimeLimitedActivityUtils_Kelm";

const CHOSEN = "ActivityMiniGame";

/** Brings the chosen level of an activity's small game into its scene, and the player back to the road of levels. */
export class TimeLimitedActivityMiniGameLoader_Kelm extends Component {
  override onLoad(): void {
    director.once(CHOSEN, this.openActivityMiniGame, this);
  }

  override onDisable(): void {
    director.off(CHOSEN, this.openActivityMiniGame, this);
  }

  /** Without its game there is nothing to do here. */
  async openActivityMiniGame(activity: string, page: number, level: number): Promise<void> {
    const back = () => Activities.BackTimeLimitedActivityDetail(Activities.ins.nowSelectedActivityID, page);
    const path = `activities/${activity}/${page}_miniGame/level`;
    const prefab = await gameResMag.getPrefab(Asset.BN_TimeLimitedActivity, path);
    if (!this.isValid) return;
    globalThis.waitingEndFunc?.();
    if (!prefab) {
      console.error("活动小游戏预制体加载失败");
      await back();
      Messages.onShowUIFloatText.executeDelegates("加载失败，请重试");
      return;
    }
    const game = instantiate(prefab).getComponent(LevelCtrl_ElasticKnife);
    if (!game) return;
    this.node.addChild(game.node, 0);
    game.onWon = () => Messages.onTimeLimitedActivityQuestProgressIncr.executeDelegates(page, Goal.PassLevel, level);
    game.onLeave = () => void back();
    game.begin(level);
  }
}
