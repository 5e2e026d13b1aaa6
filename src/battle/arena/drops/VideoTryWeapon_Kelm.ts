import { Component, type Node, stopTweens, tween } from "#engine";
import { RandomUtils } from "../../../framework/utils/RandomUtils";

const BOB = 5;
const BOB_TIME = 0.2;

/** A scroll with one of the techniques that can be tried out. */
export class VideoTryWeapon_Kelm extends Component {
  lightNode!: Node;
  actNode!: Node;
  /** Its children are the pictures of the techniques. */
  weaponNode!: Node;

  override onEnable(): void {
    const { actNode, weaponNode } = this;
    this.lightNode.emit("onShow");
    stopTweens(actNode);
    actNode.y = 0;
    const bob = tween(actNode).by(BOB_TIME, { y: BOB }).by(BOB_TIME, { y: -BOB });
    tween(actNode).repeatForever(bob).start();
    const shown = RandomUtils.getRandomFormArray(weaponNode.children);
    for (const [i, picture] of weaponNode.children.entries()) picture.active = i === shown;
  }
}
