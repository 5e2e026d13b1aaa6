import { Component, type Sprite } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** Warns of the place where a boss is about to appear: when it is full, he is there. */
export class EF_BossInitPos_Kelm extends Component {
  /** Filled clockwise from the top. */
  fill!: Sprite;

  /** Seconds left. */
  timer = 3;
  cb: (() => void) | null = null;
  private whole = 3;

  onInit(seconds: number, onEnd: (() => void) | null): void {
    this.timer = this.whole = seconds;
    this.cb = onEnd;
    this.fill.fillRange = 0;
  }

  override update(dt: number): void {
    if (Data.isGamePause) return;
    this.timer -= dt;
    this.fill.fillRange = Math.max(0, this.timer / this.whole) - 1;
    if (this.timer > 0) return;
    this.onRecovery();
    this.cb?.();
  }

  onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(Asset.APK_EF_BossInitPos, this.node);
  }
}
