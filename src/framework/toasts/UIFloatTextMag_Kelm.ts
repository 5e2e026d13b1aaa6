import { Component, instantiate, Label, Node, type Prefab, tween, type Vec2 } from "#engine";
import { DelegateManager_Kelm } from "../messages/DelegateManager_Kelm";
import { NodePool } from "../pools/NodePoolManager";

/** Shows short messages that rise and go, and what a tap has cost. */
export class UIFloatTextMag_Kelm extends Component {
  /** One message: a node with a label. */
  pre!: Prefab;
  /** Energy that was spent: a node with a label in it. */
  energyPre!: Prefab;
  private readonly nodePool = new NodePool();

  override onLoad(): void {
    for (let i = 0; i < 5; i++) this.nodePool.put(instantiate(this.pre));
  }

  override onEnable(): void {
    DelegateManager_Kelm.onShowUIFloatText.heardBy(this, this.showFloatText);
    DelegateManager_Kelm.onShowUIFloatEnergyReduce.heardBy(this, this.onShowFloatEnergyReduce);
  }

  override onDestroy(): void {
    this.nodePool.clear();
  }

  showFloatText(text: string, onEnd?: () => void): void {
    const toast = this.nodePool.get() ?? instantiate(this.pre);
    this.node.addChild(toast);
    toast.setPosition(0, 200);
    toast.scale = 0;
    write(toast, text);
    tween(toast).to(0.3, { scale: 1 }, "quadOut").start();
    tween(toast)
      .by(2, { y: 400 })
      .call(() => {
        onEnd?.();
        this.nodePool.put(toast);
      })
      .start();
  }

  /** The cost floats up from a place in the world, or from a node. */
  onShowFloatEnergyReduce(amount: number, at: Vec2 | Node): void {
    const cost = instantiate(this.energyPre);
    write(cost, `-${amount}`);
    const from = at instanceof Node ? this.node.toLocal(at.worldX, at.worldY) : this.node.toLocal(at.x, at.y);
    this.node.addChild(cost);
    cost.setPosition(from.x, from.y);
    tween(cost)
      .by(1, { y: 50 })
      .call(() => cost.destroy())
      .start();
  }
}

function write(node: Node, text: string): void {
  const label = node.getComponentInChildren(Label);
  if (label) label.text = text;
}
