import { Component, type Node, type Prefab } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { WORKING_ICONS } from "./SubItem_WorkingBackpackItem_BP_Kelm";

/** Between the middles of two icons, as long as there is room for it. */
const STEP = 96;
const WIDTH = 680;

/** The row of weapons at work, in the order in which they were packed. */
export class BackpackItemNode_BP_Kelm extends Component {
  itemPrefab!: Prefab;
  private shown = 0;

  override onEnable(): void {
    Messages.onCreateWorkingBackpackItemNode.addDelegate(this.onCreate, this);
  }

  override onDisable(): void {
    Messages.onCreateWorkingBackpackItemNode.removeDelegate(this.onCreate, this);
  }

  override lateUpdate(): void {
    const { children } = this.node;
    if (children.length === this.shown) return;
    this.shown = children.length;
    const step = Math.min(STEP, WIDTH / this.shown);
    for (const [i, icon] of children.entries()) icon.setPosition((i - (this.shown - 1) / 2) * step, 0);
  }

  private onCreate(receive: (icon: Node) => void): void {
    const pools = NodePoolManager.getInstance();
    // with every layer all pools go
    void pools.onInitNodePoolByPrefab(WORKING_ICONS, this.itemPrefab, 1);
    const icon = pools.getNodeNotNull(WORKING_ICONS);
    if (!icon) return;
    this.node.addChild(icon);
    receive(icon);
  }
}
