import { Component, instantiate, type Node, type Prefab } from "#engine";
import { FloatTextUI } from "./FloatTextUI";

const READY = 5;

/** Lets short texts appear, which fade by themselves. */
export class FloatTextManager extends Component {
  static ins: FloatTextManager | null = null;
  prefab_floatText!: Prefab;
  private readonly nodePool_floatText: Node[] = [];

  override onLoad(): void {
    FloatTextManager.ins = this;
    for (let i = 0; i < READY; i++) this.nodePool_floatText.push(instantiate(this.prefab_floatText));
  }

  showFloatText(text: string): void {
    const node = this.nodePool_floatText.pop() ?? instantiate(this.prefab_floatText);
    this.node.addChild(node);
    node.siblingIndex = 0;
    node.getComponent(FloatTextUI)?.show(text, () => this.unuseFloatText(node));
  }

  unuseFloatText(node: Node): void {
    node.detach();
    this.nodePool_floatText.push(node);
  }
}
