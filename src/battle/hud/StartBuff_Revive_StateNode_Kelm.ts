import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Shows whether the golden bell guards the hero, or how long it still takes; it also counts that time. */
export class StartBuff_Revive_StateNode_Kelm extends Component {
  /** Seen while the bell is ready. */
  g!: Node;
  lbl_cooldown!: Label;

  override onEnable(): void {
    Messages.onChangeStartBuffReviveState.heardBy(this, this.showState);
    this.showState();
    tween(this.g)
      .repeatForever(tween(this.g).by(1, { angle: 90 }))
      .start();
  }

  override onDisable(): void {
    stopTweens(this.g);
    this.g.angle = 0;
  }

  override update(dt: number): void {
    if (Data.isGamePause || Data.StartWithBuffState_Revive_Timer <= 0) return;
    Data.StartWithBuffState_Revive_Timer -= dt;
    this.showState();
  }

  private showState(): void {
    const seconds = Math.ceil(Data.StartWithBuffState_Revive_Timer);
    const isReady = seconds <= 0;
    this.g.opacity = isReady ? 255 : 0;
    this.lbl_cooldown.node.active = !isReady;
    if (!isReady) this.lbl_cooldown.text = `还需${seconds}秒`;
  }
}
