import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

const PACK = [201, 202, 203, 204, 205, 206, 207].map((type) => `${type}x4`).join();

export default {
  name: "A wave of the trial at its height on a page, with all seven weapons at their best",
  limit: 5,
  prepare: () => openPage(`battle.html?calm&enemies=10100x75,10400x75&layer=45&pack=${PACK}`),
} satisfies Benchmark;
