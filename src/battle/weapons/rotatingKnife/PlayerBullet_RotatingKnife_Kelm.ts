import type { Node } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { LocalDataManager_Kelm } from "../../../record/LocalDataManager_Kelm";
import { sortInRing } from "../../arena/depth/sortInRing";
import type { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { PlayerBullet } from "../PlayerBullet";

/** Enemies' knives know a knife of the hero by this tag of its collider. */
export const KNIFE_TAG = 1;

/** A knife of the hero's ring. Its node lies in the middle of the ring, so turning the node swings the blade round him. */
export class PlayerBullet_RotatingKnife_Kelm extends PlayerBullet {
  /** How much farther back the knife is drawn on the near half of the ring; below 0 it passes in front of the hero. */
  indexOffset = 420;
  /** Degrees a second, clockwise. */
  rotateSpeed = 240;

  override onEnable(): void {
    const tempered = this.node.find("super_sprite");
    if (!tempered) return;
    const { isUnlockKnifeDurability } = LocalDataManager_Kelm.getInstance().playerData;
    tempered.active = isUnlockKnifeDurability;
    const plain = this.node.find("sprite");
    if (plain) plain.active = !isUnlockKnifeDurability;
  }

  onInit(weapon: BasePlayerWeapon_Kelm, rotateSpeed: number): void {
    this.weapon = weapon;
    this.rotateSpeed = rotateSpeed;
  }

  override lateUpdate(dt: number): void {
    const { node } = this;
    sortInRing(node, this.indexOffset);
    if (!GamingData_Kelm.isGamePause) node.angle -= dt * this.rotateSpeed;
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_WEHit, 50);
    super.onHit(enemy);
  }
}
