import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { type Gleam, GOLD, giantSword, ICE, slash, streakBehind, sword } from "../../../../../art/strikes/blades";
import { wave } from "../../../../../art/strikes/bursts";
import { centred } from "../../../../../art/strikes/picture";

/** A throwing knife that flies to the right, and tears the air open on both sides. */
function thrown(steel: string, shade: string, light: string): string {
  const f = new Fig();
  f.p("M-4 -9Q34 -14 62 0Q34 11 -4 9Z", steel, { s: shade, k: 3 }).l("M2 0H46", 2, shade);
  f.p("M-12 -10H-3V10H-12Z", "#f3d27a", { k: 2 }).p("M-34 -6H-12V6H-34Z", "#b8402f", { k: 2 });
  f.p(f.e(-39, 0, 7), "#f3d27a", { k: 2 });
  const air = `<path d="M78 0Q20 -26 -62 -62Q-6 -22 10 0Q-6 22 -62 62Q20 26 78 0Z" fill="${light}" opacity=".55"/><path d="M80 0Q34 -16 -22 -40Q22 -12 34 0Q22 12 -22 40Q34 16 80 0Z" fill="#fff" opacity=".9"/>`;
  return `<g transform="scale(1.7)">${streakBehind(140, 13, light)}${air}${f.svg({ out: 4, rim: 3 })}</g>`;
}

/** A splinter of light that flies to the right. */
const splinter = ({ edge, light }: Gleam): string =>
  `<g transform="scale(1.5)">${glow(10, 0, 70, 26, light, 0.7)}<path d="M-30 -8L34 -8L60 0L34 8L-30 8L-14 0Z" fill="#fff" stroke="${edge}" stroke-width="5" stroke-linejoin="round"/></g>`;

/** A sword out of the golden ring that whirls counter-clockwise, with the crescents that its ends cut. */
const whirl = [
  glow(0, 0, 84, 84, GOLD.light, 0.6),
  ...[0, 180].map((turn) => `<g transform="rotate(${turn}) scale(1 -1)">${slash(26, 82, 100, GOLD)}</g>`),
  `<g transform="rotate(90) scale(1.36)">${sword(GOLD)}</g>`,
].join("");

/** A slit in the world, into which the giant sword dives and out of which its point comes. */
const rift = `${glow(0, 0, 136, 60, GOLD.light, 0.9)}<ellipse rx="96" ry="26" fill="#2b2550"/>${wave(97, 8, "#ffcf4a", 0.28)}`;

/** Light along a ribbon; its lower edge is the head. */
const ribbon = (color: string): string =>
  `<path d="M0 0H32V128H0Z" fill="${color}" opacity=".55"/><path d="M10 0H22V128H10Z" fill="#fff" opacity=".9"/>`;

/** Blades that leave the hero. */
const blades: Art = {
  atlas: "blades",
  pictures: {
    whirl: centred(whirl, 170),
    thrown_1: centred(thrown("#eef6f5", "#a3b9bd", ICE.light), 490, 220),
    thrown_2: centred(thrown("#ffe9a8", "#d9a33c", GOLD.light), 490, 220),
    splinter_1: centred(splinter(ICE), 220, 80),
    splinter_2: centred(splinter(GOLD), 220, 80),
    ribbon_ice: { svg: ribbon(ICE.light), width: 32, height: 128, density: 0.5 },
    ribbon_gold: { svg: ribbon(GOLD.light), width: 32, height: 128, density: 0.5 },
    // Summoned swords point down while they are not turned.
    sword: centred(
      `${glow(0, 0, 60, 90, ICE.light, 0.6)}<g transform="rotate(180) scale(1.4)">${sword(ICE)}</g>`,
      130,
      200,
    ),
    giantSword: centred(
      `${glow(0, 0, 110, 250, "#ffe7a0", 0.55)}<g transform="rotate(180) scale(2)">${giantSword()}</g>`,
      230,
      520,
    ),
    rift: centred(rift, 280, 130),
  },
};

export default blades;
