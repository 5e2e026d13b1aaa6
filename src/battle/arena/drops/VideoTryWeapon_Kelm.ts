import { Component, type Node } from "#engine";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { bob } from "./arrivals";

/** A scroll with one of the techniques that can be tried out. */
export class VideoTryWeapon_Kelm extends Component {
  lightNode!: Node;
  actNode!: Node;
  /** Its children are the pictures of the techniques. */
  weaponNode!: Node;

  override onEnable(): void {
    const { actNode, weaponNode } = this;
    this.lightNode.emit("onShow");
    bob(actNode);
    const shown = RandomUtils.getRandomFormArray(weaponNode.children);
    for (const [i, picture] of weaponNode.children.entries()) picture.active = i === shown;
  }
}
