import type { Art } from "../../../../../art/hand/picture";
import { glow, streak } from "../../../../../art/hand/strokes";
import { inArena } from "../../../parts/arenaArt";
import { ball, CORE, dark, part } from "./parts/menace";

const RADIUS = 206;

/** One of its two curved blades; the other is the same, turned round. */
const half = (turn: number): string =>
  `<g transform="rotate(${turn})">${part("M-26 -22Q-22 -150 128 -160Q44 -108 38 -14Q14 26 -26 -22Z")}${dark("M0 -34Q10 -104 74 -134Q22 -88 20 -24Z")}</g>`;

/** The wind that it makes is as broad as its way. */
const wind = [0, 180]
  .map((turn) => {
    const arc = `M${RADIUS} 0A${RADIUS} ${RADIUS} 0 0 0 ${RADIUS * Math.cos(2.1)} ${-RADIUS * Math.sin(2.1)}`;
    return `<g transform="rotate(${turn})">${streak(arc, "#ff6a3a", 15, 0.6)}${streak(arc, "#fff0dc", 5, 0.8)}</g>`;
  })
  .join("");

/** The young wolf's moon-blade in flight. */
const moonBlade: Art = {
  atlas: "boss_304",
  pictures: {
    moonBlade: inArena(
      2 * RADIUS + 30,
      2 * RADIUS + 30,
      `${glow(0, 0, 190, 190, "#ff4a22", 0.5)}${wind}${half(0)}${half(180)}${ball(26)}<circle r="10" fill="${CORE}"/>`,
      0.75,
    ),
  },
};

export default moonBlade;
