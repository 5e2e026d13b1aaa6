import { Component, type Label, type Node, stopTweens, tween } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** Stands between a bracer and a weapon, and says how much stronger it makes it. */
export class InfoUpEF_BP_Kelm extends Component {
  arrow!: Node;
  lbl!: Label;
  star!: Node;

  override onEnable(): void {
    for (const part of [this.arrow, this.star]) stopTweens(part);
    this.arrow.y = 0;
    this.star.opacity = 0;
  }

  /** So far it is only a promise. */
  hop(): void {
    const { arrow } = this;
    tween(arrow)
      .repeatForever(tween(arrow).to(0.22, { y: 14 }, "quadOut").to(0.22, { y: 0 }, "quadIn"))
      .start();
  }

  /** The promise is kept. */
  shine(): void {
    this.star.scale = 0.4;
    this.star.opacity = 255;
    tween(this.star).to(0.5, { scale: 1.6, opacity: 0 }, "quadOut").start();
  }

  recycle(): void {
    NodePoolManager.getInstance().recoveryNode(Asset.APK_UIEF_BP_EF_InfoUp, this.node);
  }
}
