import { assets, Prefab } from "#engine";
import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";
import { holdInput, releaseInput } from "../framework/inputLock";
import { DelegateManager_Kelm as Messages } from "../framework/messages/DelegateManager_Kelm";
import { levelPath } from "./levelPath";
import { StagePage } from "./StagePage";

/** A road whose stages are levels of a small game. */
export class MiniGamePage extends StagePage {
  protected titleOf(stage: number): string {
    return `第${stage}关`;
  }

  protected async enter(stage: number): Promise<void> {
    const { activity, page } = this;
    if (!assets.getBundle(Asset.BN_TimeLimitedActivity)?.has(levelPath(activity, page, stage), Prefab)) {
      Messages.onShowUIFloatText.executeDelegates("正在筹备，敬请期待");
      return;
    }
    holdInput(this);
    await AssetLoader_Kelm.toActivityScene_miniGame(activity, page, stage);
    releaseInput(this);
  }
}
