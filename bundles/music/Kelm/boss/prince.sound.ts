import { flame, swish, thud } from "../../gestures";
import { CLAY, D, STEEL, WOOD } from "../../instruments";
import { effect } from "../../sound";

const rattle = (at: number, count: number, over: number, gain = 1) => ({
  at,
  gain,
  scatter: [{ struck: 780, partials: CLAY, ring: 0.06 }],
  count,
  over,
  spread: 9,
});

/** The prince of the night: a spear that whistles, and bones. */
export default {
  // four steps, the last one the longest
  spear: effect(
    -17,
    [
      { at: 0.1, struck: 1500, partials: STEEL, ring: 0.6, gain: 0.3 },
      ...[1.1, 1.67, 2.13, 2.77].flatMap((at, i) => swish([1100, 4200 + i * 300, 1300], i === 3 ? 0.36 : 0.22, { at })),
      ...[1.1, 1.67, 2.13, 2.77].flatMap((at) => thud(130, 0.1, { at, gain: 0.5 })),
    ],
    { room: [0.2, 0.3] },
  ),
  // nails, and what they find
  boneClaw: effect(
    -17,
    [
      { tone: [D * 1.06, D * 1.5], overtones: [0.4, 0.3, 0.2], attack: 0.7, fall: 0.1, vibrato: [8, 0.4], gain: 0.3 },
      { noise: [3000, 6200], width: 0.4, attack: 0.75, fall: 0.08, gain: 0.4 },
      ...swish([2600, 5200, 1500], 0.2, { at: 0.74 }),
      ...[1.33, 1.43, 1.53].flatMap((at) => [...thud(150, 0.12, { at }), rattle(at, 4, 0.12, 0.8)]),
    ],
    { room: [0.3, 0.5] },
  ),
  // three seconds of digging, and then they are all awake
  graves: effect(
    -16,
    [
      {
        tone: [D / 4, D / 4, D * 0.3],
        overtones: [0.7, 0.5, 0.3],
        attack: 2.6,
        fall: 0.5,
        tremble: [7, 0.4],
        gain: 0.7,
      },
      ...[0.34, 1, 1.6, 2.2].flatMap((at) => [
        ...thud(70, 0.3, { at, gain: 0.8 }),
        // a spade in gravel
        { at, noise: [1900, 900], width: 1.5, attack: 0.02, fall: 0.2, gain: 0.7 },
        rattle(at + 0.05, 6, 0.3, 1.1),
      ]),
      ...thud(50, 0.7, { at: 2.9 }),
      rattle(3, 40, 3.4, 1.2),
      { at: 3, scatter: [{ struck: 330, partials: WOOD, ring: 0.1 }], count: 24, over: 3.4, spread: 7, gain: 0.5 },
    ],
    { room: [0.35, 0.7] },
  ),
  // he snaps his fingers, and somebody lights up
  skullLights: effect(
    -19,
    [
      { at: 0.08, struck: 1900, partials: CLAY, ring: 0.08 },
      ...[0.12, 0.24, 0.36, 0.48].flatMap((at, i) => flame(760 + i * 130, 0.5, { at, gain: 0.7 })),
      {
        at: 0.2,
        tone: [D * 2, D * 1.89, D * 2],
        overtones: [0.2],
        attack: 0.3,
        fall: 0.8,
        vibrato: [5, 0.5],
        gain: 0.25,
      },
    ],
    { room: [0.35, 0.6] },
  ),
};
