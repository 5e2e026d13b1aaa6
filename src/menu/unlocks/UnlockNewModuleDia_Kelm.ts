import type { Label, Node, Sprite, TouchEvent } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import type { UnlockCard } from "./UnlockCard";

/** Tells of one new part of the game, or of two that open together. */
export class UnlockNewModuleDia_Kelm extends BaseUIDialog_Kelm {
  icon!: Sprite;
  lbl_name!: Label;
  lbl_desc!: Label;
  /** Stands beside the first one. */
  second!: UnlockCard;
  board!: Node;
  /** Widths of the board for one card and for two. */
  widths!: readonly [number, number];
  private onRead: (() => void) | null = null;

  onInit(host: Node, [first, second = 0]: readonly number[], onRead?: () => void): void {
    this.onInitBg(host);
    this.onRead = onRead ?? null;
    this.board.width = this.widths[second ? 1 : 0];
    this.second.node.active = second > 0;
    fill(this, first);
    fill(this.second, second);
    AudioMag.getInstance().playSound(Config.SEF_UnlockNewModule);
  }

  override onTouchEmptyClose(event?: TouchEvent): void {
    if (!this.answersTap(event)) return;
    this.onHide(() => {
      this.onRead?.();
      Messages.onRemoveDia.executeDelegates(this.node);
    });
  }

  protected onInitEvent(): void {}
}

function fill({ icon, lbl_name, lbl_desc }: Pick<UnlockCard, "icon" | "lbl_name" | "lbl_desc">, id = 0): void {
  const card = Asset.ConfigMap_UnlockModuleData.get(id);
  if (!card) return;
  lbl_name.text = card.name;
  lbl_desc.text = card.desc;
  AssetLoader_Kelm.setSpriteFrame(icon, card.iconPath, Asset.BN_NewSkillOrModule);
}
