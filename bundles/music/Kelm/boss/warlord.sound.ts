import { clang, flame, swish, thud } from "../../gestures";
import { D, STEEL } from "../../instruments";
import { effect } from "../../sound";

/** The warlord from the north comes with horns, hooves and steel. */
export default {
  // he draws, and it is over
  moonCut: effect(
    -17,
    [
      { struck: 1750, partials: STEEL, ring: 0.5, gain: 0.4 },
      { at: 0.05, noise: [1800, 5200], width: 0.6, attack: 0.4, fall: 0.08, gain: 0.4 },
      ...swish([900, 3800, 1100], 0.26, { at: 0.42 }),
      ...thud(96, 0.2, { at: 0.52, gain: 0.6 }),
    ],
    { room: [0.2, 0.3] },
  ),
  // a horn, then hooves, then nothing but fire
  horsemen: effect(
    -16,
    [
      {
        tone: [D * 0.5, D * 0.75, D * 0.75],
        overtones: [0.7, 0.5, 0.35, 0.2],
        attack: 0.1,
        hold: 0.24,
        fall: 0.3,
        gain: 0.5,
      },
      ...[0, 1, 2, 3, 4].flatMap((i) => [
        ...thud(92, 0.1, { at: 0.46 + i * 0.15 }),
        ...thud(110, 0.09, { at: 0.52 + i * 0.15, gain: 0.7 }),
      ]),
      ...flame(620, 1.3, { at: 0.5, gain: 0.8 }),
    ],
    { room: [0.2, 0.3], drive: 0.1 },
  ),
  // two blades that sing to each other
  moons: effect(
    -18,
    [
      ...clang(1320, 0.6, { gain: 0.6 }),
      {
        at: 0.5,
        noise: [900, 2600, 3400, 2000, 900],
        width: 0.7,
        attack: 0.3,
        hold: 1,
        fall: 0.35,
        tremble: [13, 0.85],
      },
      {
        at: 0.5,
        tone: [D * 3, D * 4, D * 3],
        overtones: [0.2],
        attack: 0.4,
        hold: 0.8,
        fall: 0.4,
        tremble: [13, 0.6],
        gain: 0.25,
      },
      ...clang(1180, 0.5, { at: 2.08, gain: 0.5 }),
    ],
    { room: [0.25, 0.4] },
  ),
};
