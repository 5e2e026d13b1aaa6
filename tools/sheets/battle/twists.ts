import { type Arrival, come, sweep } from "./beats";

/** Tricks of which every stage has one; each time it comes back it is larger. */
export const twists = {
  /** The crowd steps out on all sides at once. */
  surround: (at: number, size: number): Arrival => come(at, "plain", 20 * size),
  /** Packs cross the field one after another. */
  stampede: (at: number, size: number): Arrival => sweep(at, Math.ceil(1.5 * size), 5),
  rush: (at: number, size: number): Arrival => come(at, "fast", 14 * size, 2),
  /** A wall of the slow and strong. */
  wall: (at: number, size: number): Arrival => come(at, "heavy", 5 * size),
  ambush: (at: number, size: number): Arrival => come(at, "craft", 4 * size, 2),
  guard: (at: number, size: number): Arrival => come(at, "elite", 1.5 * size, 3),
};

export type Twist = keyof typeof twists;
