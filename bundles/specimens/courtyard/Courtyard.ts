import { Component, director, pointOn, TOUCH_MOVE, TOUCH_START, type TouchEvent } from "#engine";
import type { Swordsman } from "./Swordsman";

/** The ground on which they fight: a finger on it shows the hero his way. */
export class Courtyard extends Component {
  hero!: Swordsman;

  override onEnable(): void {
    director.contacts.enabled = true;
    this.node.on(TOUCH_START, this.sendHero, this);
    this.node.on(TOUCH_MOVE, this.sendHero, this);
  }

  override onDisable(): void {
    director.contacts.enabled = false;
    this.node.off(TOUCH_START, this.sendHero, this);
    this.node.off(TOUCH_MOVE, this.sendHero, this);
  }

  private sendHero({ touch }: TouchEvent): void {
    const { x, y } = pointOn(this.node, touch.x, touch.y);
    this.hero.send(x, y);
  }
}
