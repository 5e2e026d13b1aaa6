import { easings } from "../time/easing";
import type { Pose } from "./pose";
import { ANGLE, PER_BONE, type Rig } from "./rig";

/** When clips change, a figure would jump from one pose into another. This lets the jump melt away. */
export class SoftChange {
  /** The pose that was seen last, and how far the new clip was from it when it began. */
  private readonly last: Float64Array;
  private readonly jump: Float64Array;
  private wasSeen = false;
  private isNew = false;
  private duration = 0;
  private passed = 0;

  constructor(rig: Rig) {
    this.last = new Float64Array(rig.rest.length);
    this.jump = new Float64Array(rig.rest.length);
  }

  begin(seconds: number): void {
    this.isNew = this.wasSeen && seconds > 0;
    this.duration = this.isNew ? seconds : 0;
    this.passed = 0;
  }

  go(dt: number): void {
    this.passed += dt;
  }

  apply({ values }: Pose): void {
    const { last, jump } = this;
    if (this.isNew) {
      for (let i = 0; i < jump.length; i++) {
        const way = (last[i] as number) - (values[i] as number);
        jump[i] = i % PER_BONE === ANGLE ? way - Math.round(way / 360) * 360 : way;
      }
      this.isNew = false;
    }
    if (this.passed < this.duration) {
      const left = 1 - easings.sineInOut(this.passed / this.duration);
      for (let i = 0; i < jump.length; i++) values[i] = (values[i] as number) + (jump[i] as number) * left;
    }
    last.set(values);
    this.wasSeen = true;
  }
}
