import { type Blow, Telegraph } from "./Telegraph";

/** Half a disc, on the side to which it is turned. */
export class EnemyBullet_RadianTips_Kelm extends Telegraph {
  onInit(prefabKey: string, radius: number, action: Blow): void {
    this.mark.spread(radius);
    this.begin(prefabKey, action);
  }
}
