import { Config_Asset_Kelm as Asset } from "../../../../data/Config_Asset_Kelm";
import { GamingData_Kelm } from "../../../../data/GamingData_Kelm";
import type { ChuanyueXiyuUpgradeData } from "../../../../data/sheetRows";
import { WeaponType_Kelm } from "../../../../data/skills/skillIds";
import { registerWeapon } from "../../../../data/skills/weaponClasses";
import { RandomUtils } from "../../../../framework/utils/RandomUtils";
import { directionAt } from "../../directions";
import { SpecialWeapon } from "../SpecialWeapon";
import { PlayerBullet_Special_Dual_Bullet_Kelm } from "./PlayerBullet_Special_Dual_Bullet_Kelm";

/** How far from the hero they appear. */
const DISTANCE = 400;

/** He plucks out some hairs and blows on them, and each is another one like him. How strong they are the journey decides. */
export class PlayerWeapon_Special_Dual_Kelm extends SpecialWeapon {
  state: "loading" | "firing" | "cooling" = "loading";
  /** Seconds since the last of them came. */
  timer = 0;
  /** Of this batch. */
  cloneCount = 0;
  private attr: ChuanyueXiyuUpgradeData | null = null;

  protected override readonly bulletLifeBonus = 0;

  override onResetData(): void {
    super.onResetData();
    this.attr = GamingData_Kelm.getWestModuleAttr();
    if (!this.attr) return;
    this.power = this.attr.basePower * this.attr.clonePowerRatio;
    this.fireCoolDownTime = this.attr.cloneCoolDownTime;
    this.bulletCount = this.attr.cloneCount;
  }

  protected override async onInitWeapon(): Promise<void> {
    this.state = "loading";
    this.cloneCount = 0;
    const pools = [
      { key: Asset.APK_Obj_Special_Dual_Bullet, count: this.bulletCount },
      { key: Asset.APK_Obj_Laser, count: 1 },
      { key: Asset.APK_Obj_Laser_S, count: 1 },
    ];
    if (await this.preparePools(pools)) this.state = "firing";
  }

  override update(dt: number): void {
    if (GamingData_Kelm.isGamePause) return;
    this.timer += dt;
    if (this.state === "firing") this.onFire();
    else if (this.state === "cooling" && this.timer >= this.fireCoolDownTime) this.state = "firing";
  }

  /** One in each frame. */
  onFire(): void {
    if (this.attr) this.place(this.attr);
    if (this.cloneCount < this.bulletCount) return;
    this.cloneCount = 0;
    this.timer = 0;
    this.state = "cooling";
  }

  private place(attr: ChuanyueXiyuUpgradeData): void {
    const clone = this.takeBullet(Asset.APK_Obj_Special_Dual_Bullet, PlayerBullet_Special_Dual_Bullet_Kelm);
    if (!clone) return;
    const { x, y } = directionAt(RandomUtils.getRandomRadians());
    clone.node.setPosition(this.player.x + x * DISTANCE, this.player.y + y * DISTANCE);
    clone.onInit(this, attr);
    this.cloneCount++;
  }
}

registerWeapon(WeaponType_Kelm.Special_Dual, PlayerWeapon_Special_Dual_Kelm);
