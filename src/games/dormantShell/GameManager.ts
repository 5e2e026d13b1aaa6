import { Component, instantiate, type Node } from "#engine";
import { GameConfig } from "./GameConfig";
import { GameMag } from "./GameMag";
import { LevelConfig_scripts } from "./LevelConfig_scripts";

/** Puts the chosen level under its node, and takes it away again. */
export class GameManager extends Component {
  static ins: GameManager | null = null;
  currLevelNode: Node | null = null;
  /** Counts the orders: a level that comes after the next one is not wanted any more. */
  private order = 0;

  override onLoad(): void {
    GameManager.ins = this;
  }

  onStartGame(): void {
    GameConfig.isGamePause = true;
    const order = ++this.order;
    const path = LevelConfig_scripts.config[GameConfig.ModeId]?.prePath;
    if (!path) return;
    void GameMag.getInstance().loadLevel(path, (level) => {
      if (order !== this.order || !this.isValid) return;
      this.currLevelNode = instantiate(level);
      this.node.addChild(this.currLevelNode);
    });
  }

  onStopGame(): void {
    GameConfig.isGamePause = true;
    this.order++;
    this.currLevelNode?.destroy();
    this.currLevelNode = null;
  }

  /** The same level from its beginning. */
  OnRefreshGame(): void {
    this.onStopGame();
    this.onStartGame();
  }
}
