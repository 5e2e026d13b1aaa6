import type { Node, TouchEvent } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";
import { AudioType } from "../../framework/audio/AudioType";
import { BaseUI } from "./BaseUI";
import { UIMag } from "./UIMag";
import { UIType } from "./UIType";

/** The choice of games, each with a `ModeBtn`. */
export class StartUI extends BaseUI {
  btn_setting!: Node;
  btn_back!: Node;

  protected override onOnLoad(): void {
    this.addBtnEvent(this.btn_setting);
    this.addBtnEvent(this.btn_back);
  }

  override onEnable(): void {
    AudioMag.getInstance().playBGM(AudioType.bgm_start);
  }

  protected override onOnClickBtn({ currentTarget }: TouchEvent): void {
    if (currentTarget === this.btn_setting) UIMag.ins?.ShowUI(UIType.SettingUI);
    else {
      UIMag.ins?.HideUI(UIType.StartUI, false);
      UIMag.ins?.ShowUI(UIType.PreStartUI);
    }
  }
}
