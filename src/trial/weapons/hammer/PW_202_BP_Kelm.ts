import type { Node } from "#engine";
import { EnemyManager_Kelm } from "../../../battle/enemies/EnemyManager_Kelm";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { ItemBonusInfoName_BP as Bonus } from "../../../data/Enums_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { ConfigUtils_BP_Kelm } from "../../ConfigUtils_BP_Kelm";
import { BaseWeapon_BP_Kelm } from "../../items/BaseWeapon_BP_Kelm";
import { ItemCompMap } from "../../items/ItemCompMap";
import { PB_202_2_BP_Kelm } from "./PB_202_2_BP_Kelm";
import { PB_202_BP_Kelm } from "./PB_202_BP_Kelm";

/** The hammer calls lightning down on enemies, and can let it leap from one to the next. */
export class PW_202_BP_Kelm extends BaseWeapon_BP_Kelm {
  override bulletKP_1 = Asset.APK_Obj_BP_PB_202;
  bulletKP2 = Asset.APK_Obj_BP_PB_202_2;
  isCanFireChain = false;

  override onLoadPrefab(): void {
    this.preparePools(this.bulletKP_1, this.bulletKP2);
  }

  protected override onInit3(): void {
    this.isCanFireChain = this.bonus(Bonus.s202ChainState) > 0;
  }

  getChainBounceTime(): number {
    return ConfigUtils_BP_Kelm.BulletBounce_202_2 + this.bonus(Bonus.s202ChainBounceTime);
  }

  /** It thunders even when nobody is in reach. */
  protected override onFire(): void {
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_Lightning, 50);
    const range = this.getAttackRange();
    this.strike(this.getBulletCount(), range);
    if (this.isCanFireChain) this.onChainBounce(this.node, this.getChainBounceTime(), range);
  }

  /** Leaps from somebody to whoever came first of those near him. */
  onChainBounce(start: Node, jumps: number, range: number): void {
    const target = EnemyManager_Kelm.ins.getFirstEnemyInRange(start, range);
    if (!target) return;
    const link = this.takeBullet(this.bulletKP2, PB_202_2_BP_Kelm, start, 1);
    link?.onInit(this, ConfigUtils_BP_Kelm.BulletMoveSpeed_202_2, jumps, start, target, range);
  }

  private strike(count: number, range: number): void {
    for (let i = 0; i < count; i++) {
      const place = EnemyManager_Kelm.ins.getRandomEnemyPosInRange(range);
      const bolt = place && this.takeBullet(this.bulletKP_1, PB_202_BP_Kelm, place);
      if (!bolt) return;
      bolt.onInit(this, this.lv);
    }
  }
}

ItemCompMap.set(202, PW_202_BP_Kelm);
