import { input } from "../input/touch";

/** Milliseconds without a finger or a key after which hardly anybody looks closely. */
const PATIENCE = 10_000;
/** Milliseconds from one frame to the next that are seen then. A display's frames are never quite even. */
const INTERVAL = 1000 / 30 - 3;

/** Leaves out half of the frames where nothing is at stake and nobody touches the screen: drawing costs the most battery. */
export class Doze {
  private count = input.count;
  private touchedAt = 0;
  private shownAt = 0;

  /** Whether the frame of this moment is left out. */
  skips(now: number, isCalm: boolean): boolean {
    if (!isCalm || input.isTouched || input.count !== this.count) this.touchedAt = now;
    this.count = input.count;
    if (now - this.touchedAt > PATIENCE && now - this.shownAt < INTERVAL) return true;
    this.shownAt = now;
    return false;
  }
}
