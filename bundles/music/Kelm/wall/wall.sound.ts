import { shards, thud } from "../../gestures";
import { CLAY, LOOSE } from "../../instruments";
import { effect } from "../../sound";

/** The town wall is struck, and crumbles a little. */
export default {
  Wall_H1: effect(-21, [...thud(84, 0.16), ...shards(700, CLAY, 7, 0.2, { at: 0.04, gain: 0.5 })], { turns: LOOSE }),
  Wall_H2: effect(-21, [...thud(112, 0.12), ...shards(980, CLAY, 10, 0.26, { at: 0.02, gain: 0.55 })], {
    turns: LOOSE,
  }),
};
