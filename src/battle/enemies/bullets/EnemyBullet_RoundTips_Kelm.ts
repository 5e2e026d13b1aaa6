import { type Blow, Telegraph } from "./Telegraph";

/** A disc. */
export class EnemyBullet_RoundTips_Kelm extends Telegraph {
  onInit(prefabKey: string, radius: number, action: Blow): void {
    this.mark.spread(radius);
    this.begin(prefabKey, action);
  }

  /** Begins slowly, and is full all of a sudden. */
  override updateFillRange(progress: number): void {
    super.updateFillRange(progress ** 2);
  }
}
