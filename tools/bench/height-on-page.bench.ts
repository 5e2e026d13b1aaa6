import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

/** A slow phone takes six times as long, for the yardstick too, and has 16 ms for a frame. */
const FRAME_OF_SLOW_PHONE = 2.6;

export default {
  name: "A battle at its height on a page, with everything up to the last word to the graphics chip",
  limit: FRAME_OF_SLOW_PHONE,
  limitOfWorst: FRAME_OF_SLOW_PHONE,
  prepare: () => openPage("battle.html?height"),
} satisfies Benchmark;
