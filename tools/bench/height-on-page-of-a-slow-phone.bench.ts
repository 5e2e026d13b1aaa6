import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

/**
 * The limit was set on another computer, with Chromium's brake at 6. Commit 608661b8 took 13.2 ms there, and 20.8 in the
 * worst frame of a hundred. Without a brake it takes 4.2 and 6.1 where the yardstick takes 1: less by factors of 3.1 and
 * 3.4, which are rounded up here.
 */
const SLOWNESS = 4;

export default {
  name: `The same on the page of a phone that is ${SLOWNESS} times as slow`,
  limit: 16,
  limitOfWorst: 16,
  prepare: () => openPage("battle.html?height", SLOWNESS),
} satisfies Benchmark;
