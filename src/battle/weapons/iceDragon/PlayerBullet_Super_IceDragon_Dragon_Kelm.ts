import type { Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Gaming_Kelm as Tuning } from "../../../data/Config_Gaming_Kelm";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { IceDragon } from "./IceDragon";
import { PlayerBullet_Super_IceDragon_IceBlock_Kelm } from "./PlayerBullet_Super_IceDragon_IceBlock_Kelm";

/** A dragon under which the ground freezes, from its gate on. */
export class PlayerBullet_Super_IceDragon_Dragon_Kelm extends IceDragon {
  /** Seconds since it appeared, and blocks of ice that it has left since then. */
  iceBlockTimer = 0;
  blockTimes = 0;

  protected readonly poolKey = Asset.APK_Obj_Super_IceDragon_Dragon;
  protected readonly speed = Tuning.IceDragon_Super_MoveSpeed;

  override onInit(weapon: BasePlayerWeapon_Kelm, direction: Vec2, lifeTime: number): void {
    this.iceBlockTimer = 0;
    this.blockTimes = 0;
    super.onInit(weapon, direction, lifeTime);
  }

  protected override fly(dt: number): void {
    this.iceBlockTimer += dt;
    if (this.iceBlockTimer >= Tuning.IceDragon_Super_IceBlockInterval * (this.blockTimes + 1)) {
      this.blockTimes++;
      this.createIceBlock();
    }
    super.fly(dt);
  }

  createIceBlock(): void {
    const { node, weapon } = this;
    const block = weapon.takeBullet(Asset.APK_Obj_Super_IceDragon_IceBlock, PlayerBullet_Super_IceDragon_IceBlock_Kelm);
    if (!block) return;
    block.node.setPosition(node.x, node.y);
    block.node.scale = node.scaleX;
    block.node.zIndex = node.zIndex - 1;
    block.onInit(weapon);
  }
}
