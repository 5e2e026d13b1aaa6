import { type Collider, Component, type Node, tween } from "#engine";
import { hear } from "./hear";
import { BLADE } from "./Swordsman";
import { stepTowards } from "./stepTowards";

/** Comes for the hero, and once more after every fall. */
export class Foe extends Component {
  hero!: Node;
  body!: Collider;
  speed = 70;
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    const { x, y } = this.node;
    this.home = { x, y };
  }

  override update(dt: number): void {
    stepTowards(this.node, this.hero.x, this.hero.y, this.speed * dt);
  }

  override onCollisionEnter({ tag }: Collider): void {
    if (tag !== BLADE) return;
    hear("Kelm/Kelm_WEHit5");
    this.enabled = this.body.enabled = false;
    tween(this.node)
      .to(0.3, { angle: 80 * this.node.scaleX, opacity: 0 }, "quadIn")
      .delay(1.5)
      .call(() => this.comeBack())
      .start();
  }

  private comeBack(): void {
    const { node, home } = this;
    node.setPosition(home.x, home.y);
    node.angle = 0;
    node.opacity = 255;
    this.enabled = this.body.enabled = true;
  }
}
