import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EmittingZone } from "./EmittingZone";
import { EnemyBullet_RangeFloat_Kelm } from "./EnemyBullet_RangeFloat_Kelm";
import { layBullet, RIGHT } from "./GroundMark";

/** A circle in which blows of their own fall, each where its mark shows it. */
export class EnemyBullet_RangeAttack3_Kelm extends EmittingZone {
  protected interval = 0.1;

  onInit(power: number, waitTime: number, interval: number, key: string): void {
    this.interval = interval;
    this.open(power, waitTime, key);
  }

  protected bringForth(): void {
    const { node, bulletKey, power } = this;
    const bullet = layBullet(bulletKey, node);
    if (!bullet) return;
    const reach = (Math.max(node.width, node.height) * node.scale) / 2 - bullet.width * bullet.scale;
    const far = Math.trunc(Math.random() * reach);
    const angle = RandomUtils.getRandomRadians();
    bullet.setPosition(node.x + far * Math.cos(angle), node.y + far * Math.sin(angle));
    bullet.getComponent(EnemyBullet_RangeFloat_Kelm)?.onInit(RIGHT, power, 0, bulletKey);
  }
}
