import type { Outcome } from "./Chronicle";
import { fight } from "./fight";
import { prepare } from "./strengths";

/** A battle on the wall, in the hunt for the eagle. */
export interface Defence {
  event: number;
  seed: number;
  /** Of equipment, that the player has opened before. */
  boxes: number;
}

/**
 * As many boxes as make somebody who has nothing else strong enough for 9-3, and what he needs for the two stages that he
 * wins until the next battle opens.
 */
const FIRST = 4300;
const MORE = 5000;

export const boxesFor = (event: number): number => FIRST + MORE * (event - 1);

export const defend = ({ event, seed, boxes }: Defence): Promise<Outcome> =>
  fight({ event, seed, prepare: (player) => prepare(player, { chapter: 9, stage: 0 }, boxes) });
