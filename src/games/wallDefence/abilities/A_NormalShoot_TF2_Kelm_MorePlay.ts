import { view } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../../framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { NodepoolUtils_Kelm } from "../../../framework/pools/NodepoolUtils_Kelm";
import { read } from "../BlackBoard_TF2_Kelm_Moreplay";
import { TF2_BBType as BB } from "../Enum_TF2_Kelm_MorePlay";
import { Player_TF2_Kelm_MorePlay } from "../Player_TF2_Kelm_MorePlay";
import { TF2_Bullet_Kelm_MorePlay } from "../TF2_Bullet_Kelm_MorePlay";
import { IAbility } from "./IAbility";

/** Milliseconds: one sound for a volley. */
const SAME = 50;

/** Fires a volley straight up the road. */
export class A_NormalShoot_TF2_Kelm_MorePlay extends IAbility {
  private readonly bulletKP_1 = Asset.APK_Prefab_Bullet_MorePlay;

  override onAdd(): void {
    void NodepoolUtils_Kelm.onInitNodepool({ key: this.bulletKP_1, count: 1 });
  }

  override activate(): void {
    for (const drift of driftsOf(read(this.gasCom.node, BB.MultiFire))) if (!this.fire(drift)) break;
    Messages.onPlayerPlayAttackAni.executeDelegates();
  }

  /** False as long as there are no bullets to be had. */
  private fire(drift: number): boolean {
    const bullet = NodePoolManager.getInstance().getNodeNotNull(this.bulletKP_1);
    const hero = this.gasCom.node.getComponent(Player_TF2_Kelm_MorePlay);
    if (!bullet || !hero) return false;
    const { GameObjNode: field } = Data;
    const { worldX, worldY } = hero.firePoint;
    const { x, y } = field.toLocal(worldX, worldY);
    bullet.setPosition(x, y);
    // behind the bow that it leaves
    field.addChild(bullet, this.gasCom.node.siblingIndex);
    bullet.getComponent(TF2_Bullet_Kelm_MorePlay)?.onInit(this.bulletKP_1, drift);
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_211_F, SAME);
    return true;
  }

  override deactivate(): void {}

  override reset(): void {}
}

/** Sideways speeds of the bullets of a volley: the more there are, the wider the fan. */
function driftsOf(bullets: number): number[] {
  const { designWidth: width } = view;
  const fan = width * (1 + ((bullets - 1) * bullets) / (bullets + 10));
  return Array.from({ length: bullets }, (_, i) => (fan / (bullets + 1)) * (i + 1) - fan / 2);
}
