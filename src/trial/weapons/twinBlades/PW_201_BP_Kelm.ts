import type { Node } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { ItemBonusInfoName_BP as Bonus } from "../../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { ConfigUtils_BP_Kelm } from "../../ConfigUtils_BP_Kelm";
import type { BasePlayerBullet_BP_Kelm } from "../../items/BasePlayerBullet_BP_Kelm";
import { BaseWeapon_BP_Kelm } from "../../items/BaseWeapon_BP_Kelm";
import { ItemCompMap } from "../../items/ItemCompMap";
import { PB_201_BP_Kelm } from "./PB_201_BP_Kelm";

/** Twin blades: for a while they circle the hero, together with those of all others of their kind. */
export class PW_201_BP_Kelm extends BaseWeapon_BP_Kelm {
  /** Seconds for which a set of blades stays. */
  duration = 5;
  /** Degrees a second; clockwise below 0. */
  rotatingSpeed = 240;
  readonly bulletNodeArr: PB_201_BP_Kelm[] = [];
  knifeCenterNode: Node | null = null;
  /** At the end of their time the blades fly off. */
  isCanShootKnife = false;
  /** Seconds left for the set that is out. */
  durationTimer = 0;
  protected override readonly spark = "night";

  protected override onInit3(): void {
    const { arg1Arr, arg2Arr } = this.gongfaData;
    this.duration = (arg1Arr[this.gongfaLv] ?? 0) * (1 + this.bonus(Bonus.duration));
    this.rotatingSpeed = (arg2Arr[this.gongfaLv] ?? 0) * (1 + this.bonus(Bonus.rotatingSpeedBonus));
    this.isCanShootKnife = this.bonus(Bonus.s201EndShootKnifeState) > 0;
    this.knifeCenterNode = this.node.find("knifeCenterNode");
  }

  override update(dt: number): void {
    super.update(dt);
    if (Data.isGamePause || this.bulletNodeArr.length === 0) return;
    this.durationTimer -= dt;
    if (this.durationTimer <= 0) this.onRecoveryBullet(true);
    else this.turn(dt);
  }

  protected override onFire(): void {
    this.onRecoveryBullet(true);
    this.durationTimer = this.duration;
    const ring = this.node.getComponents(PW_201_BP_Kelm).map((weapon) => weapon.getBulletCount());
    const step = 360 / ring.reduce((sum, count) => sum + count, 0);
    const place = this.node.getComponents(PW_201_BP_Kelm).indexOf(this);
    const first = ring.slice(0, place).reduce((sum, count) => sum + count, 0);
    for (let i = 0; i < this.getBulletCount(); i++) {
      const blade = this.takeBullet(this.bulletKP_1, PB_201_BP_Kelm, this.centre);
      if (!blade) return;
      blade.node.angle = (first + i) * step;
      blade.onInit(this, this.lv);
      this.bulletNodeArr.push(blade);
    }
  }

  override onAttackEnemy(enemy: Node, bullet: BasePlayerBullet_BP_Kelm): void {
    super.onAttackEnemy(enemy, bullet);
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_WEHit, 40);
  }

  protected override onRecovery2(): void {
    this.onRecoveryBullet(false);
  }

  /** Ends the set that is out; its blades fly off only if they may. */
  onRecoveryBullet(isShootingAllowed: boolean): void {
    for (const blade of this.bulletNodeArr.reverse()) {
      if (isShootingAllowed && this.isCanShootKnife) blade.onShoot(ConfigUtils_BP_Kelm.BulletMoveSpeed_201);
      else blade.onRecovery();
    }
    this.bulletNodeArr.length = 0;
  }

  private turn(dt: number): void {
    const { x, y } = this.centre;
    for (const { node } of this.bulletNodeArr) {
      node.angle = (node.angle + this.rotatingSpeed * dt) % 360;
      node.setPosition(x, y);
    }
  }

  private get centre(): { x: number; y: number } {
    const { node, knifeCenterNode } = this;
    return { x: node.x + (knifeCenterNode?.x ?? 0), y: node.y + (knifeCenterNode?.y ?? 0) };
  }
}

ItemCompMap.set(201, PW_201_BP_Kelm);
