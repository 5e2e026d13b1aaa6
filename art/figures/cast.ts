import type { Figure } from "./figure";
import { bandit } from "./looks/bandit";
import { bat } from "./looks/bat";
import { brute } from "./looks/brute";
import { corpse } from "./looks/corpse";
import { hero } from "./looks/hero";
import { wolf } from "./looks/wolf";

/** Everybody there is, for the sheets. */
export const cast: Record<string, Figure> = { hero, bandit, corpse, wolf, brute, bat };
