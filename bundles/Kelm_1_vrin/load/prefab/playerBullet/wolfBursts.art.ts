import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { burst, wave } from "../../../../../art/strikes/bursts";
import { inArena } from "../../../../Kelm_2_commonGame/parts/arenaArt";

/** A flame along a ribbon; its lower edge is the head. */
const flame = (color: string): string =>
  `<path d="M0 128Q10 40 32 0Q54 40 64 128Z" fill="${color}" opacity=".75"/><path d="M16 128Q22 70 32 36Q42 70 48 128Z" fill="#fff" opacity=".85"/>`;

/** Tongues of the fire of which it is made; they stream to the left. */
const mane = (color: string): string => {
  const tongue = (y: number, length: number, width: number, fill: string): string =>
    `<path d="M10 ${y - width}C${-length * 0.4} ${y - width * 1.5} ${-length * 0.6} ${y + width * 0.6} ${-length} ${y - width * 0.5}C${-length * 0.7} ${y + width * 1.6} ${-length * 0.3} ${y + width} 10 ${y + width}Z" fill="${fill}"/>`;
  return [
    glow(-20, 0, 92, 52, color, 0.9),
    `<g opacity=".85">${tongue(-18, 84, 9, color)}${tongue(0, 104, 11, color)}${tongue(18, 76, 8, color)}</g>`,
    `<g opacity=".9">${tongue(-1, 72, 4, "#fff")}</g>`,
  ].join("");
};

/** What the spirits of wolves leave in the air, and what they become in the end. */
const wolves: Art = {
  atlas: "wolfBursts",
  pictures: {
    wolf_burst: inArena(190, 190, burst(58, "#6f8cff", 5, 13) + wave(78, 7, "#8fa4ff", 0.8)),
    wolf_flame: { svg: flame("#6f8cff"), width: 64, height: 128, density: 0.5 },
    wolf_mane: inArena(230, 110, `<g transform="translate(20 0)">${mane("#6f8cff")}</g>`),
    wolf_burstEmber: inArena(190, 190, burst(58, "#ff9a2a", 3, 15) + wave(78, 8, "#ffc04a", 0.8)),
    wolf_flameEmber: { svg: flame("#ff9a2a"), width: 64, height: 128, density: 0.5 },
    wolf_maneEmber: inArena(230, 110, `<g transform="translate(20 0)">${mane("#ff9a3c")}</g>`),
  },
};

export default wolves;
