import { Component, type Label, type Node, type Sprite } from "#engine";
import type { ChuanyueXiyuUpgradeData } from "../data/sheetRows";

/** What a level of the Great Sage brings. */
export class LevelRow extends Component {
  ground!: Sprite;
  grade!: Label;
  dec!: Label;
  lock!: Node;

  show({ lv, desc }: ChuanyueXiyuUpgradeData, level: number): void {
    this.ground.frame = lv === level + 1 ? "ui/field_light" : "ui/field";
    this.ground.node.opacity = lv > level + 1 ? 170 : 255;
    this.grade.text = `LV.${lv}`;
    this.dec.text = desc;
    this.lock.active = lv > level;
  }
}
