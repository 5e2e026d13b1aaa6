import { Skeleton } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { BasePlayerWeapon_Kelm } from "../BasePlayerWeapon_Kelm";
import { turned } from "../directions";
import { HeroDirection } from "../HeroDirection";
import { PlayerBullet_RollingLightning_Kelm } from "./PlayerBullet_RollingLightning_Kelm";

/** Height above the hero's hand from which the balls roll. */
const HEIGHT = 100;

/** Thunder gathers on the hero, and rolls off ahead of him in a fan of balls. */
export class PlayerWeapon_RollingLightning_Kelm extends BasePlayerWeapon_Kelm {
  /** Seconds in which the thunder gathers. */
  protected readonly fireInterval: number = 0.5;
  /** Degrees between two balls. */
  protected readonly intervalAngle: number = 20;
  protected readonly bulletKey: string = Asset.APK_Obj_RollingLightning;
  private readonly ahead = new HeroDirection();
  private gathering: Skeleton | null = null;
  /** The fight has gone on since the last fan. */
  private isArmed = false;

  protected override async onInitWeapon(): Promise<void> {
    const pools = [this.bulletKey, Asset.APK_EF_RollingLightningPre].map((key) => ({ key, count: 1 }));
    if (!(await this.preparePools(pools))) return;
    const node = NodePoolManager.getInstance().getNodeNotNull(Asset.APK_EF_RollingLightningPre);
    this.gathering = node?.getComponent(Skeleton) ?? null;
    if (!node || !this.gathering) return;
    node.setPosition(0, 0);
    (this.player.find("efNode2") ?? this.player).addChild(node);
    this.gathering.onComplete = this.onGathered;
    this.onCreatePre();
  }

  override update(): void {
    if (GamingData_Kelm.isGamePause) return;
    this.isArmed = true;
    this.ahead.follow();
  }

  override onRecovery(): void {
    const { gathering } = this;
    this.gathering = null;
    if (gathering) {
      gathering.onComplete = null;
      NodePoolManager.getInstance().recoveryNode(Asset.APK_EF_RollingLightningPre, gathering.node);
    }
    super.onRecovery();
  }

  /** An odd number of balls leaves round the way of the hero; an even one leans to the right. */
  onFire(): void {
    const { bulletCount, intervalAngle } = this;
    for (let i = 0; i < bulletCount; i++) this.roll((i - Math.floor(bulletCount / 2)) * intervalAngle);
  }

  private onCreatePre(): void {
    const entry = this.gathering?.restart("qianyao", false);
    if (entry) entry.speed = entry.length / this.fireInterval;
  }

  /** Thunder gathers in a pause too, but only what was there before leaves then. */
  private readonly onGathered = (): void => {
    if (this.isArmed) this.onFire();
    this.isArmed = false;
    this.onCreatePre();
  };

  private roll(degrees: number): void {
    const ball = this.takeBullet(this.bulletKey, PlayerBullet_RollingLightning_Kelm);
    if (!ball) return;
    const hand = this.player.find("knifeCenterNode") ?? this.player;
    const world = hand.toWorld(0, HEIGHT);
    const { x, y } = GamingData_Kelm.GameObjNode.toLocal(world.x, world.y);
    ball.node.setPosition(x, y);
    ball.node.scale = this.bulletScale;
    ball.onInit(this, this.bulletKey, turned(this.ahead.direction, (degrees * Math.PI) / 180));
  }
}

registerWeapon(WeaponType_Kelm.RollingLightning, PlayerWeapon_RollingLightning_Kelm);
