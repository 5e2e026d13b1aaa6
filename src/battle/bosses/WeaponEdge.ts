import { type Collider, Component } from "#engine";
import { isHero } from "../enemies/bullets/EnemyBullet";

/** A weapon in somebody's hand that hurts whom it touches, as long as he swings it. */
export class WeaponEdge extends Component {
  collider!: Collider;
  private blow: (() => void) | null = null;

  /** What happens to the hero; null when it hurts nobody. */
  set cut(blow: (() => void) | null) {
    this.blow = blow;
    this.collider.enabled = blow !== null;
  }

  override onCollisionEnter({ node }: Collider): void {
    if (isHero(node)) this.blow?.();
  }
}
