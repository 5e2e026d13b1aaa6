import { frames } from "../../../../../art/figures/bake";
import { batIn } from "../../../../../art/figures/looks/bat";

const nightly = batIn({
  scale: 1.15,
  fur: "#8e4ff0",
  wing: "#b56bff",
  eyes: "#ffd24a",
  style: { ink: "#2c1258", rim: 5, rimColor: "#ecd8ff" },
});

export default frames("summonBat_night", nightly, { fly: { move: "walk", most: 6 } });
