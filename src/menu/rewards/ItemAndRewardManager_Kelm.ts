import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import type { ItemCount } from "../../data/sheetRows";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { LocalDataManager_Kelm } from "../../framework/record/LocalDataManager_Kelm";
import { RewardItem } from "./RewardItem";

/** Gives the player his rewards, and shows lists of them. */
export class ItemAndRewardManager_Kelm {
  private static instance: ItemAndRewardManager_Kelm | null = null;

  static getInstance(): ItemAndRewardManager_Kelm {
    ItemAndRewardManager_Kelm.instance ??= new ItemAndRewardManager_Kelm();
    return ItemAndRewardManager_Kelm.instance;
  }

  /**
   * Puts everything into the player's record, which the caller saves. Shown in the dialog of rewards, the callback waits
   * until the player has closed it.
   */
  onGetReward_2(rewards: readonly ItemCount[], isShown = true, onClosed?: () => void): void {
    const { playerData } = LocalDataManager_Kelm.getInstance();
    for (const { itemId, count } of rewards) playerData.item_addCountById(itemId, count);
    Messages.onRefreshGongFaUI.executeDelegates();
    if (isShown) Messages.onShowDia.executeDelegates(Asset.APK_UIdia_Reward, rewards, onClosed);
  }

  /** Null without a pool of these nodes. */
  createAItem(itemId: number, count: number, isClickable = true): Node | null {
    const node = NodePoolManager.getInstance().getNodeNotNull(Asset.APK_UISubItem_RewardItem);
    if (node) this.refreshAItem(node, itemId, count, isClickable);
    return node;
  }

  refreshAItem(node: Node, itemId: number, count: number, isClickable = false): void {
    node.getComponent(RewardItem)?.show(itemId, count, isClickable);
  }

  initItemNode_2(parent: Node, rewards: readonly ItemCount[], isClickable = true): void {
    for (const { itemId, count } of rewards) {
      const node = this.createAItem(itemId, count, isClickable);
      if (!node) continue;
      node.scale = 1;
      node.y = 0;
      parent.addChild(node);
    }
  }

  recoveryItemNode(parent: Node): void {
    for (const node of [...parent.children].reverse()) {
      NodePoolManager.getInstance().recoveryNode(Asset.APK_UISubItem_RewardItem, node);
    }
  }
}
