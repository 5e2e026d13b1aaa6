import { Component, type Sprite } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { DropItemType } from "../../../data/Enums_Kelm";

/** A gem in the size of its worth. */
export class ExpstoneShowNode_Kelm extends Component {
  sprite!: Sprite;
  /** Pictures by their path, from the smallest gem to the largest. */
  sfArr!: readonly string[];

  override onLoad(): void {
    this.node.on(Config.e_RefreshExpstoneSF, this.onRefresh, this);
  }

  private onRefresh(type: DropItemType): void {
    this.sprite.frame = this.sfArr[type - DropItemType.ExpGemstone_1] ?? "";
  }
}
