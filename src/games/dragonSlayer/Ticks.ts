import { HAIR } from "#engine";

/**
 * Counts ticks up to a period and then acts, as often as is wanted. Time that a tick leaves over counts for the next one;
 * no more than one falls into a step.
 */
export class Ticks {
  private rest = 0;
  private runs = 0;

  constructor(
    private readonly tick: number,
    private readonly period: number,
    private readonly act: (run: number) => void,
    private readonly times = Number.POSITIVE_INFINITY,
    /** What has been counted before: a whole period acts with the first tick. */
    private sum = 0,
  ) {}

  get isOver(): boolean {
    return this.runs >= this.times;
  }

  step(dt: number): void {
    this.rest += dt;
    if (this.isOver || this.rest < this.tick - HAIR) return;
    this.rest -= this.tick;
    this.sum += this.tick;
    if (this.sum < this.period) return;
    this.sum = 0;
    this.act(this.runs++);
  }
}
