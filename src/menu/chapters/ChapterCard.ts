import { Component, type Label, type Node, type Sprite } from "#engine";
import { ChapterConfig } from "../../data/Config_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";

/** A chapter among those that can be chosen from. */
export class ChapterCard extends Component {
  title!: Label;
  center!: Sprite;
  lock!: Node;

  /** Without such a chapter nothing is seen. */
  show(chapter: number, isLocked: boolean): void {
    const row = ChapterConfig[0]?.[chapter];
    this.node.opacity = row ? 255 : 0;
    if (!row) return;
    this.title.text = `第 ${chapter + 1} 章`;
    AssetLoader_Kelm.setChapterIcon(this.center, Number(row.iconName || chapter + 1));
    this.center.isGrey = isLocked;
    this.lock.active = isLocked;
  }
}
