import { Component, instantiate, type Label, type Node, type Prefab, stopTweens, tween } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { NodePool } from "../../framework/pools/NodePoolManager";
import { RandomUtils } from "../../framework/utils/RandomUtils";

/** No more than these fly at once. */
const COUNT = 20;

/** Lets experience drop out of what is broken down, and tells its worth as it is picked up. */
export class AlchemyTips_Kelm extends Component {
  /** One ball of experience. */
  tip!: Prefab;
  tipParent!: Node;
  sum!: Label;
  private readonly tips = new NodePool();
  /** What the sum says. */
  private total = 0;

  override onLoad(): void {
    for (let i = 0; i < COUNT; i++) this.tips.put(instantiate(this.tip));
  }

  override onDestroy(): void {
    this.tips.clear();
  }

  onShowTips(values: readonly number[]): void {
    if (values.length === 0) return;
    AudioMag.getInstance().playSound(Config.SEF_AlchemyExpDrop);
    for (const value of values) {
      const tip = this.tips.get();
      if (!tip) return;
      this.drop(tip, value);
    }
  }

  /** It jumps out to one side, bounces twice, and lies there for a moment. */
  private drop(tip: Node, value: number): void {
    const x = RandomUtils.getRandomBoolean() ? RandomUtils.getRandomInt(-150, 50) : RandomUtils.getRandomInt(50, 150);
    const y = RandomUtils.getRandomInt(-160, -100);
    const hop = (size: number, seconds: number, fall: number) =>
      tween(tip).pathBy(seconds, [
        { x: (size * x) / 2, y: size * (y + 150) },
        { x: (size * x) / 2, y: size * (y + 120) },
        { x: size * x, y: fall },
      ]);
    this.tipParent.addChild(tip);
    tip.setPosition(0, 0);
    tween(tip)
      .chain(hop(1, 0.5, y), hop(0.1, 0.1, 0), hop(0.05, 0.05, 0))
      .delay(0.2 + 0.75 * Math.random())
      .call(() => {
        this.tell(value);
        this.tips.put(tip);
      })
      .start();
  }

  /** What is picked up in quick succession is told as one sum, over the place that it came from. */
  private tell(value: number): void {
    AudioMag.getInstance().playSound(Config.SEF_PickUp);
    const { sum } = this;
    const { node } = sum;
    this.total = node.opacity > 0 ? this.total + value : value;
    sum.text = `+${this.total}`;
    stopTweens(node);
    node.opacity = 255;
    node.y = 0;
    tween(node).by(1, { y: 50 }).to(0, { opacity: 0 }).start();
  }
}
