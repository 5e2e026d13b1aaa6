import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

const BRAKE = 6;

export default {
  name: `A battle at its height on the page of a phone that is ${BRAKE} times as slow`,
  limit: 16,
  limitOfWorst: 16,
  prepare: () => openPage("battle.html?height", BRAKE),
} satisfies Benchmark;
