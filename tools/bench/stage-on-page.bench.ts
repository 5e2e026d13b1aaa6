import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

export default {
  name: "The first stage on a page, from the first touch to the boss",
  limit: 5,
  limitOfSlowest: 16,
  frames: 15_000,
  prepare: () => openPage("battle.html?novice"),
} satisfies Benchmark;
