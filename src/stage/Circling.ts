import { Component, DEGREES } from "#engine";

/** Of the circle, in units of the arena. */
const RADIUS = 300;
/** Radians a second. */
const SPEED = 2.4;

/** Leads something that leaves a trail round in a circle. */
export class Circling extends Component {
  private turn = 0;

  override onLoad(): void {
    this.update(0);
  }

  override update(dt: number): void {
    const { node } = this;
    this.turn += SPEED * dt;
    node.setPosition(RADIUS * Math.cos(this.turn), RADIUS * Math.sin(this.turn));
    node.angle = this.turn * DEGREES + 90;
  }

  /** The part of the arena that it crosses. */
  get box() {
    const reach = RADIUS * 1.4;
    return { x: -reach, y: -reach, width: 2 * reach, height: 2 * reach };
  }
}
