import type { Node } from "#engine";
import { OrbitingBlade } from "./OrbitingBlade";

/** One of the blades around the hero. It stays upright on its way. */
export class EnemyBullet_RotatingSingle_Kelm extends OrbitingBlade {
  actNode!: Node;

  override lateUpdate(dt: number): void {
    super.lateUpdate(dt);
    this.actNode.angle = -this.node.angle;
  }
}
