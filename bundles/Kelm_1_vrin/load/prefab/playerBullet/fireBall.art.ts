import type { Art } from "../../../../../art/hand/picture";
import { glow, starPath } from "../../../../../art/hand/strokes";
import { burst, wave } from "../../../../../art/strikes/bursts";
import { centred, strike } from "../../../../../art/strikes/picture";

const LIGHT = "#ffdf7a";
const GOLD = "#ffb23c";
const RIM = "#fffbe6";

/** A patch of colour with the light rim that all have who fight for the hero. */
const bright = (d: string, fill: string, rim = 10): string =>
  `<path d="${d}" fill="${fill}" stroke="${RIM}" stroke-width="${rim}" stroke-linejoin="round" paint-order="stroke"/>`;

/** A star that falls to the right, with its tail behind it. */
const star = [
  glow(0, 0, 150, 92, LIGHT, 0.9),
  bright("M-210 -4Q-110 -56 -6 -54A54 54 0 0 1 -6 54Q-84 54 -150 26L-104 18Q-160 14 -210 -4Z", GOLD),
  `<path d="M-140 -4Q-70 -36 -4 -38A38 38 0 0 1 -4 38Q-60 34 -96 8Z" fill="${LIGHT}"/>`,
  `<path d="${starPath(5, 40, 18)}" fill="#fff" stroke="#fff" stroke-width="8" stroke-linejoin="round"/>`,
].join("");

/** Whoever walks through it is still seen: thin gold, and the light is at its foot. */
const flame = [
  `<linearGradient id="f" x2="0" y2="1"><stop stop-color="#ffb02e" stop-opacity=".5"/><stop offset=".5" stop-color="#ffb636" stop-opacity=".85"/><stop offset="1" stop-color="#ffd566" stop-opacity=".95"/></linearGradient>`,
  `<path d="M0 0C-40 -4 -44 -44 -22 -74C-20 -56 -10 -50 -4 -60C-10 -90 2 -114 20 -134C18 -104 42 -86 42 -48C42 -16 24 0 0 0Z" fill="url(#f)" stroke="#fff0b8" stroke-opacity=".7" stroke-width="3.5" stroke-linejoin="round"/>`,
  `<path d="M2 -6C-22 -8 -22 -34 -10 -50C-4 -40 4 -42 6 -56C22 -42 28 -8 2 -6Z" fill="#fffbe2" opacity=".9"/>`,
].join("");

/** A hole in the day, through which the night is seen. */
const gate = [
  glow(0, 0, 190, 96, LIGHT, 0.8),
  `<ellipse rx="128" ry="52" fill="#2b2550"/>`,
  ...[
    [-70, -8, 11],
    [-28, 20, 7],
    [4, -20, 9],
    [46, 12, 13],
    [84, -12, 7],
  ].map(([x = 0, y = 0, size = 0]) => `<path d="${starPath(4, size, size / 3, x, y)}" fill="#fff"/>`),
  wave(130, 15, "#ffcf4a", 0.41),
].join("");

/** Stars that fall, where they come from, and what they leave. */
const fireBall: Art = {
  atlas: "fireBall",
  pictures: {
    star: centred(star, 440, 200),
    gate: centred(gate, 390, 200),
    flame: strike(flame, -60, -150, 120, 162),
    starfall: centred(burst(112, "#ffcf4a", 9, 13, 0.8), 370, 300),
    shade: centred(`<ellipse rx="70" ry="34" fill="#2a2320" opacity=".3"/>`, 150, 80),
    scorch: {
      ...centred(glow(0, 6, 130, 66, "#3a3440", 0.7) + glow(0, 0, 140, 84, "#ffb84a", 0.6), 300, 180),
      density: 0.4,
    },
  },
};

export default fireBall;
