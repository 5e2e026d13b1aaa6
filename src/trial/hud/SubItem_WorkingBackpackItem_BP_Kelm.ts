import { Component, type Sprite } from "#engine";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** Pool of the icons; their bar makes it. */
export const WORKING_ICONS = "Key_BP_WorkingBackpackItem";

/** A weapon at work, on the colour of its quality: the shade over it goes round as it cools down. */
export class SubItem_WorkingBackpackItem_BP_Kelm extends Component {
  bg!: Sprite;
  icon!: Sprite;
  fill!: Sprite;

  onRefreshUI2(quality: number, iconStart: string, lv: number): void {
    this.bg.frame = `bp/ground_${quality}`;
    AssetLoader_Kelm.setBPItemIcon(this.icon, `${iconStart}${lv}`);
  }

  /** The share of the cooldown that is still to pass. */
  onRefreshFillRange(rest: number): void {
    this.fill.fillRange = rest;
  }

  onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(WORKING_ICONS, this.node);
  }
}
