import type { Node, Vec2 } from "#engine";
import { EnemyBullet_RangeLinear_Route_Kelm } from "./EnemyBullet_RangeLinear_Route_Kelm";
import { layOnGround, pickUp } from "./GroundMark";

/** Leaves a track that grows along its way. */
export class EnemyBullet_RangeLinear_Route2_Kelm extends EnemyBullet_RangeLinear_Route_Kelm {
  pathNode: Node | null = null;
  /** The track's scale when it is as long as the whole way, which takes a second. */
  private targetScale = 0;

  override onInit(delay: number, direction: Readonly<Vec2>, power: number, life: number, key: string, count = 0): void {
    super.onInit(delay, direction, power, life, key, count);
    const { pathNode, node } = this;
    if (!pathNode) return;
    this.targetScale = (this.moveSpeed * life) / pathNode.width;
    pathNode.scaleX = 0;
    layOnGround(pathNode, node, direction);
  }

  protected override act(dt: number): void {
    if (this.isAwake && this.pathNode) this.pathNode.scaleX += dt * this.targetScale;
    super.act(dt);
  }

  protected override gatherParts(): void {
    if (this.pathNode) pickUp(this.pathNode, this.node);
    super.gatherParts();
  }
}
