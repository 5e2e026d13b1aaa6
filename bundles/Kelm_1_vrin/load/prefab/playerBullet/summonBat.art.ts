import { frames } from "../../../../../art/figures/bake";
import { batIn } from "../../../../../art/figures/looks/bat";

const plagued = batIn({
  scale: 0.95,
  fur: "#c4f25a",
  wing: "#9ae23a",
  eyes: "#ffffff",
  style: { ink: "#2f5a10", rim: 5, rimColor: "#f0ffd0" },
});

export default frames("summonBat", plagued, { fly: { move: "walk", most: 6 } });
