import { Component, type Node, type Particles, stopTweens, tween } from "#engine";

/** The ring and the petals that answer a touch. */
export class TouchEffect_Kelm extends Component {
  quan!: Node;
  ye1!: Particles;
  ye2!: Particles;

  override onEnable(): void {
    const { quan } = this;
    stopTweens(quan);
    quan.opacity = 255;
    quan.scale = 0.4;
    tween(quan).to(0.5, { opacity: 0, scale: 1 }, "quadOut").start();
    this.ye1.play();
    this.ye2.play();
  }
}
