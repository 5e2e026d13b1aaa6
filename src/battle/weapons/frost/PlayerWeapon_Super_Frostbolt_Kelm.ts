import { Skeleton } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { WeaponType_Kelm } from "../../../data/skills/skillIds";
import { registerWeapon } from "../../../data/skills/weaponClasses";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EnemyManager_Kelm } from "../../enemies/EnemyManager_Kelm";
import { CoolDownWeapon } from "../CoolDownWeapon";
import { directionTo } from "../directions";
import { PlayerBullet_Super_Frostbolt_Kelm } from "./PlayerBullet_Super_Frostbolt_Kelm";

/** Height above the hero's feet at which the orb appears. */
const HEIGHT = 100;
/** Ice rises round him faster than it was drawn. */
const PACE = 1.5;

/** The hero calls ice up out of the ground, and sends an orb of frost at anybody. */
export class PlayerWeapon_Super_Frostbolt_Kelm extends CoolDownWeapon {
  protected readonly pools = [
    { key: Asset.APK_EF_SuperFrostboltFire, count: 1 },
    { key: Asset.APK_Obj_Super_Frostbolt, count: 1 },
    { key: Asset.APK_Obj_Super_FrostboltSmall, count: 10 },
    { key: Asset.APK_EF_SuperFrostboltHit, count: 1 },
  ];
  /** The ice round him; without it the orb leaves at once. */
  private casting: Skeleton | null = null;

  protected override async onInitWeapon(): Promise<void> {
    await super.onInitWeapon();
    if (!this.isAlive) return;
    const node = NodePoolManager.getInstance().getNodeNotNull(Asset.APK_EF_SuperFrostboltFire);
    this.casting = node?.getComponent(Skeleton) ?? null;
    if (!node || !this.casting) return;
    node.opacity = 0;
    GamingData_Kelm.GameObjNode.addChild(node);
    this.casting.timeScale = PACE;
    this.casting.onComplete = this.release;
  }

  override update(dt: number): void {
    this.casting?.node.setPosition(this.player.x, this.player.y);
    super.update(dt);
  }

  override onRecovery(): void {
    const { casting } = this;
    this.casting = null;
    if (casting) {
      casting.onComplete = null;
      NodePoolManager.getInstance().recoveryNode(Asset.APK_EF_SuperFrostboltFire, casting.node);
    }
    super.onRecovery();
  }

  override onFire(): void {
    if (!this.casting) {
      this.release();
      return;
    }
    this.casting.node.opacity = 255;
    this.casting.restart("animation", false);
  }

  /** It cools down from this moment on. */
  private readonly release = (): void => {
    this.timer = 0;
    if (this.casting) this.casting.node.opacity = 0;
    const { player } = this;
    const orb = this.takeBullet(Asset.APK_Obj_Super_Frostbolt, PlayerBullet_Super_Frostbolt_Kelm);
    if (!orb) return;
    const target = EnemyManager_Kelm.ins.getRandomEnemyPos();
    orb.node.setPosition(player.x, player.y + HEIGHT);
    orb.onInit(this, target ? directionTo(orb.node, target) : RandomUtils.getRandomDir());
  };
}

registerWeapon(WeaponType_Kelm.Super_Frostbolt, PlayerWeapon_Super_Frostbolt_Kelm);
