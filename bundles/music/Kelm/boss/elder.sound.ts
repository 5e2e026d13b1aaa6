import { swish, thud } from "../../gestures";
import { BELL, D, GONG, STEEL } from "../../instruments";
import { effect } from "../../sound";

/** The elder of Wudang never raises his voice; what he touches sounds by itself. */
export default {
  // horsehair is drawn back, and cracks like a whip
  whisk: effect(
    -18,
    [
      { noise: [1800, 3200, 1400], width: 0.9, attack: 0.6, hold: 0.2, fall: 0.2, tremble: [13, 0.5], gain: 0.6 },
      { at: 0.1, struck: D * 2, partials: BELL, ring: 0.9, gain: 0.3 },
      ...swish([900, 5200, 1500], 0.2, { at: 0.95 }),
    ],
    { room: [0.25, 0.4] },
  ),
  // hands that push clouds round and round
  clouds: effect(
    -18,
    [
      { noise: [260, 620, 380], width: 1.1, attack: 0.7, hold: 0.4, fall: 0.5, tremble: [2.2, 0.7] },
      { tone: [D / 2, D * 0.75, D / 2], overtones: [0.3, 0.12], attack: 0.7, hold: 0.3, fall: 0.6, gain: 0.45 },
      ...thud(82, 0.35, { at: 1.5, gain: 0.7 }),
    ],
    { room: [0.35, 0.6] },
  ),
  // one blade for each of the five elements
  blades: effect(
    -18,
    [1, 1.125, 1.265, 1.5, 1.685].flatMap((step, i) => [
      { at: i * 0.09, struck: D * 4 * step, partials: STEEL, ring: 0.7, gain: 0.5 },
      ...swish([1600 + i * 260, 4200, 2200], 0.16, { at: i * 0.09, gain: 0.5 }),
    ]),
    { room: [0.25, 0.4] },
  ),
  // storey upon storey, and a light on top
  tower: effect(
    -17,
    [
      ...[0, 0.16, 0.32].flatMap((at, i) => thud(64 + i * 16, 0.3, { at })),
      { at: 0.1, noise: [180, 420, 260], width: 1.4, attack: 0.15, hold: 0.3, fall: 0.4, gain: 0.5 },
      ...[D, D * 1.25, D * 1.5, D * 2].map((hz, i) => ({
        at: 0.45 + i * 0.1,
        struck: hz * 2,
        partials: BELL,
        ring: 1.1,
        gain: 0.35,
      })),
    ],
    { room: [0.35, 0.7] },
  ),
  // he calls them by their own voice
  bells: effect(
    -16,
    [0, 0.5, 1].flatMap((at, i) => [
      { at, struck: D / 2, partials: GONG, ring: 1.8, gain: 0.6 - i * 0.12 },
      { at, struck: D, partials: BELL, ring: 1.6, gain: 0.4 - i * 0.08 },
      { at, struck: D * 2, partials: BELL, ring: 1.4, gain: 0.45 - i * 0.09 },
      { at, struck: D * 3, partials: BELL, ring: 1.1, gain: 0.35 - i * 0.07 },
    ]),
    { room: [0.4, 0.8] },
  ),
};
