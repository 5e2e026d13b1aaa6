import type { Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { angleOf } from "../directions";
import { LoopingShot } from "../LoopingShot";

const AGILITY = 0.024;

/** A bird of fire that flies a wide loop. */
export class PlayerBullet_Phoenix_Kelm extends LoopingShot {
  protected readonly poolKey = Asset.APK_Obj_Phoenix;
  protected readonly moveSpeed = 750;
  protected readonly agility = AGILITY;
  protected readonly lifeTime = 0.1 / AGILITY;

  protected override face(): void {
    this.node.angle = angleOf(this.moveDir) - 90;
  }

  protected override onHit(enemy: Node): void {
    this.playHitSound(Config.SEF_Long_Hit, 50);
    super.onHit(enemy);
  }
}
