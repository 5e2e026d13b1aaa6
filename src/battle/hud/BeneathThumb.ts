import { Component } from "#engine";
import { BossEntrance } from "../bosses/BossEntrance";

/** What is left of the stick while a boss makes his entrance. */
const PALE = 0.3;

/** A boss may appear just where the player's thumb rests: then he is seen through the stick. */
export class BeneathThumb extends Component {
  override update(): void {
    this.node.opacity = 255 * Math.max(PALE, BossEntrance.weaponsSeen);
  }
}
