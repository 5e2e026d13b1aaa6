import { Component, type Node, type Painter } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { MIDDLE } from "../hero/figure";

/**
 * Lets whatever enemies throw, and every mark that warns of a blow, shine through all that the hero has in the air: they
 * are drawn where they fly or lie, and here once more. The light on its node stays behind the hero.
 */
export class Perils extends Component {
  override lateUpdate(): void {
    this.node.setPosition(Data.PlayerNode.x, Data.PlayerNode.y + MIDDLE);
  }

  override paint(painter: Painter): void {
    if (this.node.parent) painter.repeat(this.node.parent, isPeril);
  }
}

const isPeril = ({ group }: Node): boolean => group === Config.STR_NodeGroup_EnemyBullet;
