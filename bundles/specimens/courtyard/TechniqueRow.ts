import { Component, type Label, type Sprite } from "#engine";
import type { SkillConfigData } from "../../../src/data/skills/SkillConfigMap";

/** One technique in a list. */
export class TechniqueRow extends Component {
  icon!: Sprite;
  title!: Label;
  effect!: Label;

  show({ skillId, skillName, skillDescArr }: SkillConfigData): void {
    this.icon.frame = `load/sf/item/${skillId}`;
    this.title.text = skillName;
    this.effect.text = skillDescArr[0] ?? "";
  }
}
