import { CLICK, type Label, type Node } from "#engine";
import type { ItemCount } from "../../data/sheetRows";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { ItemAndRewardManager_Kelm } from "../../framework/items/ItemAndRewardManager_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import type { GoTo } from "./goals";

/** What a new player's goal pays, and the way to where he reaches it. */
export class BeginnerQuestDia_Kelm extends BaseUIDialog_Kelm {
  btn_goto!: Node;
  rewardLayout!: Node;
  lbl_desc!: Label;
  lbl_progress!: Label;
  private goTo: GoTo | null = null;

  onInit(host: Node, text: string, progress: string, goTo: GoTo, rewards: readonly ItemCount[]): void {
    this.onInitBg(host);
    this.goTo = goTo;
    this.lbl_desc.text = text;
    this.lbl_progress.text = progress;
    const manager = ItemAndRewardManager_Kelm.getInstance();
    manager.recoveryItemNode(this.rewardLayout);
    manager.initItemNode_2(this.rewardLayout, rewards);
  }

  override onDisable(): void {
    ItemAndRewardManager_Kelm.getInstance().recoveryItemNode(this.rewardLayout);
    super.onDisable();
  }

  protected onInitEvent(): void {
    this.btn_goto.on(CLICK, this.onGoTo, this);
  }

  protected override onRemoveEvent(): void {
    this.btn_goto.off(CLICK, this.onGoTo, this);
  }

  private onGoTo(): void {
    if (!globalThis.isCanCtrl || !this.goTo) return;
    const [page, dialog] = this.goTo;
    AudioMag.getInstance().click();
    Messages.onQuestGoMainUIView.executeDelegates(page);
    this.onHide(() => {
      if (dialog) Messages.onShowDia.executeDelegates(dialog[1]);
      Messages.onRemoveDia.executeDelegates(this.node);
    });
  }
}
