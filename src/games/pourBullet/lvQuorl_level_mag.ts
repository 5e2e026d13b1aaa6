import { Component } from "#engine";
import type { lvQuorl_LevelCtrl } from "./lvQuorl_LevelCtrl";

/** The root of a level: tells which one it is. */
export class lvQuorl_level_mag extends Component {
  levelindx = 0;
  levelCtrl!: lvQuorl_LevelCtrl;

  override onLoad(): void {
    this.levelCtrl.levelindx = this.levelindx;
  }
}
