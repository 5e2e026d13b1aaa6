import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";
import { holdInput, releaseInput } from "../framework/inputLock";
import { StagePage } from "./StagePage";

/** A road whose stages are levels of a small game. */
export class MiniGamePage extends StagePage {
  protected titleOf(stage: number): string {
    return `第${stage}关`;
  }

  protected async enter(stage: number): Promise<void> {
    holdInput(this);
    await AssetLoader_Kelm.toActivityScene_miniGame(this.activity, this.page, stage);
    releaseInput(this);
  }
}
