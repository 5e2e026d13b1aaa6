import { CircleCollider, Component, director, Node, scene } from "#engine";
import { Headless } from "#engine/headless";
import { PrefQuadTreeCollisionManager_Kelm } from "../../src/battle/collision/PrefQuadTreeCollisionManager_Kelm";
import type { Benchmark } from "./benchmark";

const NODES = 2000;
/** Half the side of the field; so large that about 1,000 pairs touch. */
const REACH = 560;

let touching = 0;

/** Walks straight on and turns back at the edge of the field. */
class Walker extends Component {
  private readonly speedX = Math.random() * 200 - 100;
  private readonly speedY = Math.random() * 200 - 100;
  private way = 1;

  override update(dt: number): void {
    const { node } = this;
    const x = node.x + this.way * this.speedX * dt;
    const y = node.y + this.way * this.speedY * dt;
    if (Math.abs(x) > REACH || Math.abs(y) > REACH) this.way = -this.way;
    else node.setPosition(x, y);
  }
  override onCollisionEnter(): void {
    touching++;
  }
  override onCollisionExit(): void {
    touching--;
  }
}

export default {
  name: "2,000 moving nodes, 1,000 of them with colliders",
  limit: 1.5,
  async prepare() {
    const game = new Headless();
    director.contacts = new PrefQuadTreeCollisionManager_Kelm();
    director.contacts.enabled = true;
    const field = await director.launch(scene());
    for (let i = 0; i < NODES; i++) {
      const node = new Node();
      node.setPosition((Math.random() * 2 - 1) * REACH, (Math.random() * 2 - 1) * REACH);
      node.attach(new Walker());
      if (i % 2 === 0) {
        node.group = i % 4 === 0 ? "enemy" : "playerBullet";
        const collider = new CircleCollider();
        collider.radius = 20;
        node.attach(collider);
      }
      field.addChild(node);
    }
    return {
      frame: () => game.stepNow(),
      about: () => `${touching / 2} pairs touch`,
      close: () => game.close(),
    };
  },
} satisfies Benchmark;
