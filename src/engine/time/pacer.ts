/** The longest step that a late frame makes. */
export const LONGEST_STEP = 0.17;
export const STEP = 1 / 60;

/**
 * Decides how long the next step is. A display that is faster than 60 frames a second gets a step only when one is due;
 * on a slower one each drawn frame makes one longer step.
 */
export class Pacer {
  private last: number | null = null;

  /** Seconds to step at this moment, or 0 to wait for the next drawn frame. */
  next(now: number): number {
    if (this.last === null) {
      this.last = now;
      return STEP;
    }
    const passed = (now - this.last) / 1000;
    // a display's frames are never quite even: half a millisecond early still counts
    if (passed < STEP - 0.0005) return 0;
    this.last = now;
    return Math.min(passed, LONGEST_STEP);
  }

  /** After the app was hidden the first step is an ordinary one. */
  rest(): void {
    this.last = null;
  }
}
