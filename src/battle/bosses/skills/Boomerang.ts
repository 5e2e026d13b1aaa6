import { DEGREES, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { registerEnemySkill } from "../../../data/enemies/enemySkillClasses";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { takeBullet } from "../../enemies/bullets/EnemyBullet";
import { EnemyBullet_RectTips_Kelm } from "../../enemies/bullets/EnemyBullet_RectTips_Kelm";
import { EnemyBullet_Reverse_Kelm } from "../../enemies/bullets/EnemyBullet_Reverse_Kelm";
import { layOnGround } from "../../enemies/bullets/GroundMark";
import { aimAtHero } from "../../enemies/skills/aim";
import { whenPooled } from "../../whenPooled";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** The mark of a broad way. */
const WAY = 60001;
/** Seconds that it flies, out and back. */
const FLIGHT = 2;
/** Where it flies, over the ground on which its way is shown. */
const HEIGHT = 90;

/** Throws his weapon, which comes back to him the way that he has shown. */
export class Boomerang extends BaseBossSkill4_Kelm {
  private readonly wayKey = Asset.APKMap_Obj_EnemyBullet.get(WAY) ?? "";
  private tips: EnemyBullet_RectTips_Kelm | null = null;
  private readonly aim: Vec2 = { x: 1, y: 0 };

  protected override onInitWeapon(): void {
    void whenPooled(this.wayKey, () => {});
    super.onInitWeapon();
  }

  override onRecovery(): void {
    super.onRecovery();
    this.tips?.onRecovery();
    this.tips = null;
  }

  protected onAim(_dt: number, distSqr: number): boolean {
    return distSqr <= this.weaponData.arg_1 ** 2;
  }

  protected onStateLogic(state: State): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state === State.Start) {
      if (this.announced === 0) this.show();
      this.tips?.updateFillRange(this.announced);
    } else if (state === State.Release && this.tips) {
      this.tips.onRecovery();
      this.tips = null;
      this.throwIt(FLIGHT / 2);
    }
  }

  private show(): void {
    const { arg_1: distance, arg_2: width } = this.weaponData;
    aimAtHero(this.node, this.aim);
    this.tips = takeBullet(this.wayKey, Data.GameObjNode, this.node)?.getComponent(EnemyBullet_RectTips_Kelm) ?? null;
    if (!this.tips) return;
    layOnGround(this.tips.node, this.node);
    this.tips.node.angle = Math.atan2(this.aim.y, this.aim.x) * DEGREES;
    this.tips.onInit(this.wayKey, distance, width, () => {});
  }

  private throwIt(seconds: number): void {
    const { x, y } = this.node;
    const weapon = takeBullet(this.bulletKeyPath, Data.GameObjNode, { x, y: y + HEIGHT });
    weapon
      ?.getComponent(EnemyBullet_Reverse_Kelm)
      ?.onInit(this.bulletKeyPath, this.shot, this.aim, this.weaponData.arg_1, seconds);
  }
}

registerEnemySkill(136, Boomerang);
