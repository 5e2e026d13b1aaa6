import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

export default {
  name: "A battle at its height on a page, with everything up to the last word to the graphics chip",
  limit: 5,
  prepare: () => openPage("battle.html?height"),
} satisfies Benchmark;
