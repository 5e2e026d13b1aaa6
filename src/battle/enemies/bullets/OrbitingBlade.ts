import { type Collider, Component, contains } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { sortInRing } from "../../arena/depth/sortInRing";
import { strikeHero } from "../../hero/strikeHero";
import { isHero } from "./EnemyBullet";

/** A blade that circles the place of its node. Whoever has sent it gives it back to its pool. */
export abstract class OrbitingBlade extends Component {
  /** How much it is drawn before whoever stands in its ring, and behind him on the far side. */
  indexOffset = 200;
  protected power = 0;
  protected isAlive = false;
  /** Degrees a second. */
  private bulletRotateSpeed = 0;
  private func_removeSelf: (() => void) | null = null;

  onInit(removeSelf: () => void, rotateSpeed: number, power: number): void {
    this.func_removeSelf = removeSelf;
    this.bulletRotateSpeed = rotateSpeed;
    this.power = power;
    this.isAlive = true;
  }

  /** Until it is sent out anew it rests, and hurts nobody. */
  override onDisable(): void {
    this.isAlive = false;
    this.bulletRotateSpeed = 0;
  }

  onRemoveSelf(): void {
    this.isAlive = false;
    this.func_removeSelf?.();
  }

  override lateUpdate(dt: number): void {
    const { node } = this;
    node.opacity = contains(Data.RenderRect, node.x, node.y) ? 255 : 0;
    sortInRing(node, -this.indexOffset, this.indexOffset);
    if (!Data.isGamePause) node.angle += dt * this.bulletRotateSpeed;
  }

  override onCollisionEnter({ node }: Collider): void {
    if (this.isAlive && isHero(node)) strikeHero(this.node, true, this.power);
  }
}
