import { Component, type Node, type Sprite, stopTweens, tween } from "#engine";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** Pool of the icons; their bar makes it. */
export const WORKING_ICONS = "Key_BP_WorkingBackpackItem";

/** A weapon at work: the shade over it goes round as it cools down, and it lights up when it strikes. */
export class SubItem_WorkingBackpackItem_BP_Kelm extends Component {
  bg!: Sprite;
  icon!: Sprite;
  fill!: Sprite;
  light!: Node;
  private rest = 1;

  override onLoad(): void {
    this.light.opacity = 0;
  }

  onRefreshUI2(quality: number, iconStart: string, lv: number): void {
    AssetLoader_Kelm.setItemBg(this.bg, quality);
    AssetLoader_Kelm.setBPItemIcon(this.icon, `${iconStart}${lv}`);
  }

  /** The share of the cooldown that is still to pass. */
  onRefreshFillRange(rest: number): void {
    if (rest > this.rest) this.flash();
    this.rest = rest;
    this.fill.fillRange = rest;
  }

  onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(WORKING_ICONS, this.node);
  }

  private flash(): void {
    stopTweens(this.light);
    this.light.opacity = 255;
    tween(this.light).to(0.3, { opacity: 0 }, "quadOut").start();
  }
}
