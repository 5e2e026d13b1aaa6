import type { Benchmark } from "./benchmark";
import { openPage } from "./browser";

export default {
  name: "Dragging a piece of gear over the largest pack, on a page",
  limit: 5,
  prepare: () => openPage("battle.html?dragging"),
} satisfies Benchmark;
