import { Component, type Label, type Sprite } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { SkillConfigMap } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { kindOf } from "../../data/skills/skillKinds";
import { SkillUtils_Kelm } from "../hero/SkillUtils_Kelm";
import { showIcon } from "./skillLook";

const EMPTY = "ui/slot_empty";
/** Grade of the frame that super forms have. */
const SUPER = 4;
const INK = 0x2a2320;
const RED = 0xb8402f;

/** Shows a skill of the running battle and how far the hero has come with it; without one it is an empty place. */
export class SkillSlot extends Component {
  bg!: Sprite;
  icon!: Sprite;
  lbl_lv!: Label;

  show(id: number | undefined): void {
    this.icon.node.active = id !== undefined;
    if (id === undefined) {
      this.bg.frame = EMPTY;
      this.lbl_lv.text = "";
      return;
    }
    const level = Data.SkillStateMap.get(id) ?? 0;
    const isMax = SkillUtils_Kelm.isSkillLevelMax(id, level);
    const grade = kindOf(id) === "super" ? SUPER : (SkillConfigMap.get(id)?.quality ?? 1);
    this.bg.frame = Asset.APK_SF_ItemIconBG + grade;
    this.lbl_lv.text = isMax ? "MAX" : `LV.${level}`;
    this.lbl_lv.node.color = isMax ? RED : INK;
    void showIcon(this.icon, id);
  }
}
