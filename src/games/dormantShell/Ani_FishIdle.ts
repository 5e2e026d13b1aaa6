import { Component, type Node, stopTweens, tween } from "#engine";

/** Lets its child "actNode" breathe like something soft in the water. */
export class Ani_FishIdle extends Component {
  actNode!: Node;

  override onEnable(): void {
    const { actNode } = this;
    const breath = tween(actNode).to(0.6, { scaleX: 0.9, scaleY: 1.1 }).to(0.6, { scaleX: 1, scaleY: 1 });
    tween(actNode).repeatForever(breath).start();
  }

  override onDisable(): void {
    stopTweens(this.actNode);
  }
}
