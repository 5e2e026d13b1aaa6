import { Component, instantiate, type Prefab, TOUCH_START, type TouchEvent, tween } from "#engine";
import { NodePool } from "../../framework/pools/NodePoolManager";

/** Touches that are answered at a time. */
const MOST = 5;
const SECONDS = 0.9;

/** Answers every touch where it falls, and lets it through to what lies below. */
export class TouchEffectNode_Kelm extends Component {
  effPre!: Prefab;
  private readonly pool = new NodePool();

  override onLoad(): void {
    for (let i = 0; i < MOST; i++) this.pool.put(instantiate(this.effPre));
    this.node.on(TOUCH_START, this.onTouch, this);
  }

  override onDestroy(): void {
    this.pool.clear();
  }

  private onTouch(event: TouchEvent): void {
    event.passOn();
    const effect = this.pool.get();
    if (!effect) return;
    const { x, y } = this.node.toLocal(event.touch.x, event.touch.y);
    effect.setPosition(x, y);
    this.node.addChild(effect);
    tween(effect)
      .delay(SECONDS)
      .call(() => this.pool.put(effect))
      .start();
  }
}
