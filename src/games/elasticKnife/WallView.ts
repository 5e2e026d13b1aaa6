import { Component, type Node, type Sprite } from "#engine";
import type { KinematicWall_ElasticKnife, Wall } from "./levels";

/** The picture is a little higher than what throws the knife back: its shadow lies below. */
const SHADOW = 10;
/** Between a beam and the arrow that tells which way it goes. */
const BESIDE = 30;

/** A beam, level or upright. Jade ones with golden ends move. */
export class WallView extends Component {
  icon!: Sprite;
  /** A double arrow, only beside beams that move. */
  arrow!: Node;

  show(wall: Wall | KinematicWall_ElasticKnife): void {
    const { x, y, width, height } = wall;
    const { node } = this.icon;
    this.node.setPosition(x, y);
    node.width = Math.max(width, height);
    node.height = Math.min(width, height) + SHADOW;
    node.angle = height > width ? 90 : 0;
    const isMoving = "p1" in wall;
    this.icon.frame = isMoving ? "knife/wall_moving" : "knife/wall";
    this.arrow.active = isMoving;
    if (!isMoving) return;
    const isLevel = wall.p1.y === wall.p2.y;
    this.arrow.angle = isLevel ? 0 : 90;
    this.arrow.setPosition(isLevel ? 0 : width / 2 + BESIDE, isLevel ? height / 2 + BESIDE : 0);
  }
}
