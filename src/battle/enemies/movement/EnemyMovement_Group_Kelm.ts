import type { Node, Vec2 } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { BaseEnemyMovement_Kelm } from "../BaseEnemyMovement_Kelm";

/** Seconds after which a swarm has passed for good. */
const LIFE = 20;

/** Sweeps across the screen from corner to corner, past the hero, and stops for nothing. */
export class EnemyMovement_Group_Kelm extends BaseEnemyMovement_Kelm {
  private readonly moveDir: Vec2 = { x: 0, y: 0 };
  private hasSetOut = false;
  private life = LIFE;

  override onInit(node: Node, enemy: BaseEnemy_Kelm): void {
    super.onInit(node, enemy);
    this.hasSetOut = false;
    this.life = LIFE;
  }

  override onUpdate(dt: number): void {
    if (!this.enabled) return;
    if (!this.hasSetOut) this.setOut();
    this.step(this.moveDir, Config.GroupEnemyMoveSpeed * dt);
    this.life -= dt;
    if (this.life < 0) this.baseEnemyTs.onAutoRecovery();
  }

  /** Never called back, however far it is. */
  override onResetPos(): void {}

  /** All of a swarm stand on the same side of the hero, and so take the same way. */
  private setOut(): void {
    const { cameraHalfWidth: width, cameraHalfHeight: height, PlayerNode: hero } = Data;
    const length = Math.hypot(width, height);
    this.moveDir.x = (this.node.x > hero.x ? -width : width) / length;
    this.moveDir.y = (this.node.y > hero.y ? -height : height) / length;
    this.face(this.moveDir);
    this.hasSetOut = true;
  }
}
