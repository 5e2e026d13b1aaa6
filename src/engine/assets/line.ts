/** Milliseconds without a byte after which whoever waits should hear that it goes on. */
const LONG = 3000;
/** Milliseconds after which what was lost on the way, and given up for the moment, is asked for again. */
export const SECOND_TRY = 3000;

/** What is known of the line over which files come. A headless run has none, and never waits. */
class Line {
  /** Files that are on their way, and those of them that were lost before. */
  coming = 0;
  lost = 0;
  /** When something was last heard of any file: that it begins to come, or a byte of it. */
  heardAt = 0;

  /** Whoever waits does so for longer than he should. */
  get isWeak(): boolean {
    return this.lost > 0 || (this.coming > 0 && performance.now() - this.heardAt > LONG);
  }

  /** Counts a file as long as it is on its way. */
  async carry<T>(bring: () => Promise<T>): Promise<T> {
    if (this.coming++ === 0) this.heardAt = performance.now();
    try {
      return await bring();
    } finally {
      this.coming--;
    }
  }
}

export const line = new Line();
