import { type Blow, Telegraph } from "./Telegraph";

/** A broad way, which begins where it is laid. */
export class EnemyBullet_RectTips_Kelm extends Telegraph {
  onInit(prefabKey: string, width: number, height: number, action: Blow): void {
    this.mark.stretch(width, height);
    this.begin(prefabKey, action);
  }
}
