import { Component, type Node, type Painter } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";

/**
 * Lets whatever enemies throw, and every mark that warns of a blow, shine through all that the hero has in the air: they
 * are drawn where they fly or lie, and here once more.
 */
export class Perils extends Component {
  override paint(painter: Painter): void {
    if (this.node.parent) painter.repeat(this.node.parent, isPeril);
  }
}

const isPeril = ({ group }: Node): boolean => group === Config.STR_NodeGroup_EnemyBullet;
