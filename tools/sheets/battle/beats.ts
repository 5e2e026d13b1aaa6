/** Who a stage sends; each chapter fills these parts with its own enemies. */
export type Role =
  /** The common enemy, and the same who never dies without leaving a gem. */
  | "plain"
  | "rich"
  /** A second crowd with another pace. */
  | "second"
  /** Runs ahead of the others. */
  | "fast"
  /** Slow, hard to get past. */
  | "heavy"
  /** Shoots, strikes around itself or bursts. */
  | "craft"
  /** Sweeps across the field in blocks of 26. */
  | "pack"
  /** Fills the screen in a tide. */
  | "flood"
  | "elite";

/** Enemies that come. Times are seconds of the battle. */
export type Arrival =
  /** So many of them are alive until then: whoever falls is replaced at once. */
  | { kind: "keep"; at: number; until: number; role: Role; count: number }
  /** So many come, spread over some seconds; within one second they stand all around the hero. */
  | { kind: "come"; at: number; over: number; role: Role; count: number }
  /** So many blocks of 26. */
  | { kind: "sweep"; at: number; over: number; role: Role; count: number };

/** One line of a timeline. */
export type Beat =
  | Arrival
  /** The warning, a cleared field and a wider view; the flood is a line of its own. */
  | { kind: "tide"; at: number }
  /** The field is cleared and fenced in, the clock stands still until the boss is dead. */
  | { kind: "boss"; at: number }
  /** The stage's own trick, each time larger. */
  | { kind: "twist"; at: number; size: number };

export function keep(at: number, until: number, role: Role, count: number): Beat {
  return { kind: "keep", at, until, role, count };
}

export function come(at: number, role: Role, count: number, over = 1): Arrival {
  return { kind: "come", at, over, role, count };
}

export function sweep(at: number, count = 1, over = 1): Arrival {
  return { kind: "sweep", at, over, role: "pack", count };
}

export function twist(at: number, size = 1): Beat {
  return { kind: "twist", at, size };
}

export function tide(at: number): Beat {
  return { kind: "tide", at };
}

export function boss(at: number): Beat {
  return { kind: "boss", at };
}

/** Elites never come unannounced: a pack runs ahead of them. */
export function elite(at: number, count: number): Arrival[] {
  return [sweep(at - 4), come(at, "elite", count, count)];
}
