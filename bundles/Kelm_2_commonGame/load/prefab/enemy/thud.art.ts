import { Chance } from "../../../../../art/hand/chance";
import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { inArena } from "../../../parts/arenaArt";

const round = (value: number): number => Math.round(value * 10) / 10;

/** Jagged gaps that run out from a hollow in the ground; the node that shows them flattens them. */
function cracks(radius: number): string {
  const chance = new Chance(4);
  const gaps = Array.from({ length: 11 }, (_, i) => {
    const turn = (i / 11) * Math.PI * 2 + chance.between(-0.14, 0.14);
    const at = (share: number, aside: number): string =>
      `${round(Math.cos(turn + aside) * radius * share)} ${round(Math.sin(turn + aside) * radius * share)}`;
    const reach = chance.between(0.78, 1);
    const [a, b] = [chance.between(-0.14, 0.14), chance.between(-0.1, 0.1)];
    return `M${at(0.2, -0.2)}L${at(0.5, a - 0.05)}L${at(0.74, b - 0.03)}L${at(reach, 0)}L${at(0.72, b + 0.04)}L${at(0.48, a + 0.06)}L${at(0.2, 0.2)}Z`;
  });
  return `${glow(0, 0, radius * 0.8, radius * 0.8, "#2a1c18", 0.75, 0.6)}<path d="${gaps.join("")}" fill="#33221c" opacity=".85"/>`;
}

const ring = `<circle r="100" fill="none" stroke="#ff9a5a" stroke-width="22" opacity=".35"/><circle r="100" fill="none" stroke="#ffc79a" stroke-width="9"/><circle r="100" fill="none" stroke="#fff6e0" stroke-width="4"/>`;

const dust = new Fig()
  .p("M-60 16Q-72 -6 -50 -16Q-48 -38 -24 -34Q-8 -54 14 -38Q38 -46 44 -24Q70 -20 62 6Q58 20 40 18Z", "#e6d6b2", {
    k: 7,
    s: "#bfa67c",
    w: 0,
  })
  .svg({ out: 0 });

const stone = new Fig()
  .p("M-14 6L-10 -10L4 -14L15 -4L12 9L-4 13Z", "#8a6f52", { k: 4, s: "#584434" })
  .svg({ out: 2.4 });

const thud: Art = {
  pictures: {
    "thud/cracks": inArena(330, 330, cracks(160), 0.7),
    "thud/ring": inArena(236, 236, ring, 0.7),
    "thud/dust": inArena(140, 80, `<g transform="translate(0 16)">${dust}</g>`, 0.9),
    "thud/stone": inArena(40, 40, stone, 1.2),
  },
};
export default thud;
