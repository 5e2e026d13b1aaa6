import type { Outcome } from "./Chronicle";
import { fight } from "./fight";
import { prepare } from "./strengths";

/** A battle on the wall, in the hunt for the eagle. */
export interface Defence {
  event: number;
  seed: number;
  /** The stage to which he has come. */
  as: string;
}

/** The first battle opens for whoever has won 9-3; the others follow day by day, in which he wins a stage. */
export const FIRST = "10-1";

export const defend = ({ event, seed, as }: Defence): Promise<Outcome> =>
  fight({ event, seed, prepare: (player) => prepare(player, as) });
