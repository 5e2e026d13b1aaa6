import { Component, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";

/** From this speed on the eye does not follow, in arena units a second. */
const FAST = 2000;
/** Way from one image to the next. */
const GAP = 500;
/** Opacity at first, and what it loses in a second. */
const PALE = 105;
const FADING = 210;

/** Somebody was faster than the eye: pale images stay where he has been. They are the children of this node. */
export class Afterimages extends Component {
  private readonly places: Vec2[] = [];
  private readonly last: Vec2 = { x: 0, y: 0 };
  private way = GAP;
  private next = 0;

  override onEnable(): void {
    for (const image of this.node.children) image.opacity = 0;
  }

  override lateUpdate(dt: number): void {
    const { last, node } = this;
    const runner = node.parent?.getComponent(BaseEnemy_Kelm);
    if (!runner || Data.isGamePause) return;
    const { x, y, scale } = runner.node;
    const step = Math.hypot(x - last.x, y - last.y);
    const isRunning = runner.isAlive && step > FAST * dt;
    this.way = isRunning ? this.way + step : GAP;
    if (isRunning && this.way > GAP) this.print(runner);
    last.x = x;
    last.y = y;
    node.children.forEach((image, i) => {
      image.opacity = Math.max(0, image.opacity - FADING * dt);
      const place = this.places[i];
      if (place) image.setPosition((place.x - x) / scale, (place.y - y) / scale);
    });
  }

  /** Where he was a moment ago, and as he was. */
  private print({ scaleXNode, actNode }: BaseEnemy_Kelm): void {
    const { children } = this.node;
    const image = children[this.next];
    const body = image?.children[0];
    if (!image || !body) return;
    this.places[this.next] = { ...this.last };
    this.next = (this.next + 1) % children.length;
    this.way = 0;
    image.opacity = PALE;
    image.scaleX = scaleXNode.scaleX;
    body.setPosition(actNode.x, actNode.y);
    body.angle = actNode.angle;
  }
}
