import { Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BossEntrance } from "../bosses/BossEntrance";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";

/** How bright it is when he comes, and later; and how fast that changes, in steps of opacity a second. */
const ARRIVING = 255;
const THERE = 130;
const HASTE = 420;
/** Degrees a second. */
const TURN = 6;

/** Light behind the boss of a round: whatever happens around him, the eye finds him first. */
export class Halo extends Component {
  override onEnable(): void {
    this.node.opacity = 0;
  }

  override update(dt: number): void {
    const { node } = this;
    const isBoss = Data.isGaming && node.parent !== null && EnemyWatch.ins.isBoss(node.parent);
    const goal = !isBoss ? 0 : BossEntrance.isOn ? ARRIVING : THERE;
    node.opacity += Math.max(-HASTE * dt, Math.min(HASTE * dt, goal - node.opacity));
    node.angle += TURN * dt;
  }
}
