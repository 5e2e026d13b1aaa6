import { Component, type Node, stopTweens, tween } from "#engine";

/** Ticks off what stands on the notice, again and again. */
export class BtnIcon_Quests_Kelm extends Component {
  delayShow = 0.25;
  aniNode!: Node;

  override onEnable(): void {
    this.scheduleOnce(this.begin, this.delayShow);
  }

  override onDisable(): void {
    this.unschedule(this.begin);
    stopTweens(this.aniNode);
    this.hide();
  }

  private readonly begin = (): void => {
    this.hide();
    const stamp = tween(this.aniNode).to(0.2, { opacity: 255, scale: 1 }).delay(2).to(0.01, { opacity: 0, scale: 3 });
    tween(this.aniNode).repeatForever(stamp).start();
  };

  private hide(): void {
    this.aniNode.opacity = 0;
    this.aniNode.scale = 3;
  }
}
