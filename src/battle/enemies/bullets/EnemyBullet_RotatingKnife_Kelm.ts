import type { Collider, Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../../framework/messages/DelegateManager_Kelm";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { FlyingKnife_Kelm } from "../../weapons/rotatingKnife/FlyingKnife_Kelm";
import { KNIFE_TAG } from "../../weapons/rotatingKnife/PlayerBullet_RotatingKnife_Kelm";
import { takeBullet } from "./EnemyBullet";
import { OrbitingBlade } from "./OrbitingBlade";

/** Seconds for which it flies once it has been knocked out of its ring. */
const FLIGHT = 3;

/** A knife of an enemy's ring, which only a knife of the hero's can strike out of it. */
export class EnemyBullet_RotatingKnife_Kelm extends OrbitingBlade {
  override onCollisionEnter(other: Collider): void {
    const { node, tag } = other;
    if (node.group !== Config.STR_NodeGroup_PlayerBullet) super.onCollisionEnter(other);
    else if (this.isAlive && tag === KNIFE_TAG && node.parent) this.clash(node);
  }

  /** It now flies at its own side. */
  onFireFlyingKnife(): void {
    const look = this.node.find("sprite");
    const knife = look && takeBullet(Asset.APK_Obj_FlyingKnife, Data.GameObjNode, this.node);
    if (!knife) return;
    knife.opacity = 0;
    knife.getComponent(FlyingKnife_Kelm)?.onInit(look, this.power, FLIGHT);
  }

  private clash(knife: Node): void {
    AudioMag.getInstance().playSound(Config.SEF_WWHit);
    const { x, y } = Config.KnifeSparkEffectOffset;
    EffectMag_Kelm.ins.onPlaySparkAni(knife.toWorld(x, y));
    this.onFireFlyingKnife();
    this.onRemoveSelf();
    Messages.onRotatingKnifeRemoveBullet.executeDelegates(knife);
  }
}
