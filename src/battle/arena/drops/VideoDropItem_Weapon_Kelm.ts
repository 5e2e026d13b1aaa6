import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { WeaponType_Kelm as Weapon } from "../../../data/skills/skillIds";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { bob } from "./arrivals";
import { BaseVideoDropItem_Kelm } from "./BaseVideoDropItem_Kelm";

/** A weapon in its super form. */
export class VideoDropItem_Weapon_Kelm extends BaseVideoDropItem_Kelm {
  weaponId: Weapon = Weapon.RotatingKnife;
  lightNode!: Node;
  actNode!: Node;

  override onEnable(): void {
    super.onEnable();
    this.lightNode.emit("onShow");
    bob(this.actNode);
  }

  protected onActive(): void {
    Data.onSelectSkill(this.weaponId);
  }

  protected onRecovery(): void {
    const key = Asset.APKMap_VideoItem_Weapon.get(this.weaponId);
    if (key) NodePoolManager.getInstance().recoveryNode(key, this.node);
  }
}
