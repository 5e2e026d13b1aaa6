import { skeleton } from "../../../../../../art/figures/bake";
import { brute } from "../../../../../../art/figures/looks/brute";
import { giantMoves } from "../../../../../../art/figures/people-moves";

const { walk, run, strike, slam, roar, die } = giantMoves;
const king = {
  ...brute,
  scale: 1.85,
  style: { rim: 5, rimColor: "#f08a4a" },
  moves: { xz: walk, sf: strike, cz: run, qs: roar, dj: slam, die },
};

export default skeleton("boss_101", king, { width: 210, height: 315 });
