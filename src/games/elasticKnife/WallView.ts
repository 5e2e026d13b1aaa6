import { Component, type Sprite } from "#engine";
import type { Wall } from "./levels";

/** The picture is a little higher than what throws the knife back: its shadow lies below. */
const SHADOW = 10;

/** A beam, level or upright. Jade ones with golden ends move. */
export class WallView extends Component {
  icon!: Sprite;

  show({ x, y, width, height }: Wall, isMoving: boolean): void {
    const { node } = this.icon;
    this.node.setPosition(x, y);
    this.icon.frame = isMoving ? "knife/wall_moving" : "knife/wall";
    node.width = Math.max(width, height);
    node.height = Math.min(width, height) + SHADOW;
    node.angle = height > width ? 90 : 0;
  }
}
