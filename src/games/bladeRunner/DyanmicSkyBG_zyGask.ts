import { Component, type Node, view } from "#engine";
import { gamingData_zyGask } from "./gamingData_zyGask";

const SPEED = 100;

/** Clouds that drift to the left, and come again from the right. */
export class DyanmicSkyBG_zyGask extends Component {
  needMovingNodes!: readonly Node[];

  override update(dt: number): void {
    if (gamingData_zyGask.ins.run.gamePause > 0) return;
    const edge = view.width / 2;
    for (const cloud of this.needMovingNodes) {
      cloud.x -= SPEED * dt;
      if (cloud.x < -edge - cloud.width) cloud.x = edge + cloud.width;
    }
  }
}
