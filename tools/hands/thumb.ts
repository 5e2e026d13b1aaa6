/** Seconds of a frame. */
export const STEP = 1 / 60;

/** How it went with a game. */
export interface Run {
  end: "won" | "lost" | "late";
  seconds: number;
}

/** How well somebody steers. */
export interface Skill {
  /** Pixels a second that his thumb moves at most. */
  pace: number;
  /** Seconds from one look at the game to the next. */
  thought: number;
  /** Pixels by which he misses his mark at most. */
  miss: number;
}

/** A thumb on the screen, which follows what its owner has seen. */
export class Thumb {
  private goal = 0;

  /** He looks for the first time after `wait` seconds. */
  constructor(
    private readonly skill: Skill,
    private wait = 0,
  ) {}

  /** Its way in a frame, from where the player stands. */
  move(here: number, look: () => number): number {
    const { pace, thought, miss } = this.skill;
    this.wait -= STEP;
    if (this.wait <= 0) {
      this.wait = thought;
      this.goal = look() + (2 * Math.random() - 1) * miss;
    }
    return Math.max(-pace * STEP, Math.min(pace * STEP, this.goal - here));
  }
}
