import { BASS, BIG_DRUM, BIG_GONG, BLOCK, D, FLUTE, LOW_FLUTE, LUTE, SHAKER, SMALL_DRUM, ZITHER } from "../instruments";
import { rest, tune } from "../sound";

/** What the lute drives on with, a bar each, named after the note it stands on. */
const riff = {
  6: "6,6, 36, 26, 16, | ",
  5: "5,5, 25, 15, 6,5, | ",
  3: "3,3, 6,3, 5,3, 6,5, | ",
  2: "2,2, 6,2, 5,2, 6,1 | ",
};
/** The same with a skip in it: three and three and two. */
const skip = {
  5: "5,2 55, 25 5,2 | ",
  1: "1,5, 11, 5,1 1,5, | ",
  2: "2,6, 22, 6,2 2,6, | ",
  6: "6,3 66, 36 6,3 | ",
};
const gallop = {
  2: "2,-2,2, 6,-2,2, 2,-2,2, 5,6, | ",
  5: "5,-5,5, 2-5,5, 5,-5,5, 6,2 | ",
  6: "6,-6,6, 3-6,6, 6,-6,6, 56 | ",
};
const creep = "6,0 06, 10 6,5, | 6,0 06, 20 16, | ";

export default {
  // the first fight: hooves and drums, and a theme to whistle
  Kelm_bgm_000: tune(
    126,
    24,
    [
      {
        notes: (riff[6] + riff[6] + riff[5] + riff[3] + riff[6] + riff[2] + riff[5] + riff[6]).repeat(3),
        play: LUTE,
        gain: 0.4,
        pan: -0.35,
      },
      {
        notes: `6 - 5 6 | 1' - 65 3 | 5 - 65 32 | 3 - - 0 | 6 - 5 6 | 1' 2' 3' 2' | 1' 65 3 5 | 6 - - 0 | ${rest(8)}
          3' - 2' 3' | 1' - 6 0 | 2' - 1'6 5 | 6 - 35 6 | 1' - 65 6 | 2' 1' 6 5 | 3 5 65 3 | 6 - - -`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.2,
      },
      {
        notes: `${rest(8)} 33 23 1 6, | 22 12 6, 5, | 6,6, 12 3 5 | 3 - 0 0 | 66 56 3 2 | 55 35 2 1 | 23 56 1'6 53 | 6 - 0 3561' |
          ${rest(8)}`,
        play: ZITHER,
        key: D * 2,
        gain: 1.0,
        pan: 0.1,
      },
      {
        notes: "6 06 0 6 | 6 06 0 6 | 5 05 0 5 | 3 03 0 5 | 6 06 0 6 | 2 02 0 2 | 5 05 0 5 | 6 06 6 5 | ".repeat(3),
        play: BASS,
        key: D / 4,
        gain: 0.6,
      },
      {
        notes:
          "1 0 01 0 | 1 0 1 01 | 1 0 01 0 | 1 01 1 11 | ".repeat(2) +
          "1 0 0 0 | 0 0 01 0 | ".repeat(4) +
          "1 0 01 01 | 1 0 1 01 | 1 0 01 01 | 1 01 11 11 | ".repeat(2),
        play: BIG_DRUM,
        key: 70,
        gain: 0.9,
      },
      {
        notes: "0 1 0 1 | 0 1 01 1 | 0 1 0 1 | 0 1 0111 1 | ".repeat(6),
        play: SMALL_DRUM,
        key: 190,
        gain: 0.4,
        pan: 0.25,
      },
      { notes: "01 01 01 01 | ".repeat(24), play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
      { notes: "1 0 0 5 | 0 5 0 0 | ".repeat(12), play: BLOCK, key: 820, gain: 0.25, pan: 0.55 },
    ],
    [0.22, 0.9],
  ),
  // through the bamboo at a run
  Kelm_bgm_001: tune(
    118,
    24,
    [
      {
        notes: (skip[5] + skip[5] + skip[1] + skip[2] + skip[5] + skip[6] + skip[2] + skip[5]).repeat(3),
        play: LUTE,
        gain: 0.4,
        pan: -0.35,
      },
      {
        notes: `5 56 1' 6 | 5 - 3 2 | 5 56 1' 2' | 5 - - 0 | 3' 2'1' 6 1' | 5 - 6 3 | 2 35 6 32 | 5 - 0 0 | ${rest(8)}
          56 1'6 56 1'2' | 3'2' 1'6 5 0 | 35 65 35 61' | 2' - 0 0 | 3'2' 1'2' 61' 56 | 35 61' 5 3 | 23 56 32 12 | 5 - - 0`,
        play: ZITHER,
        gain: 1.0,
        pan: 0.1,
      },
      {
        notes: `${rest(8)} 2' - 1' 6 | 5 - - 6 | 1' - 6 5 | 2 - - 0 | 3 - 5 6 | 1' 2' 6 5 | 3 5 2 3 | 5 - - - | ${rest(4)}
          2 - - - | 3 - - - | 2 - - - | 5 - - -`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.2,
      },
      {
        notes:
          "5, 05, 0 2 | 5, 05, 0 5, | 1 01 0 5, | 2 02 0 2 | 5, 05, 0 2 | 6, 06, 0 3 | 2 02 0 2 | 5, 05, 5, 6, | ".repeat(
            3,
          ),
        play: BASS,
        key: D / 2,
        gain: 0.6,
      },
      { notes: "1 01 0 1 | 0 01 0 0 | 1 01 0 1 | 0 01 1 01 | ".repeat(6), play: BIG_DRUM, key: 76, gain: 0.9 },
      { notes: "50 15 01 50 | 50 15 01 51 | ".repeat(12), play: BLOCK, key: 640, gain: 0.25, pan: 0.5 },
      { notes: "0 1 0 1 | 0 1 0 11 | ".repeat(12), play: SMALL_DRUM, key: 240, gain: 0.4, pan: -0.2 },
      { notes: "01 01 01 0101 | ".repeat(24), play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
    ],
    [0.25, 1],
  ),
  // banners at the mountain gate
  Kelm_bgm_002: tune(
    132,
    24,
    [
      {
        notes: (gallop[2] + gallop[2] + gallop[5] + gallop[2] + gallop[6] + gallop[2] + gallop[5] + gallop[2]).repeat(
          3,
        ),
        play: LUTE,
        gain: 0.4,
        pan: -0.35,
      },
      {
        notes: `2 - 6 5 | 6 - - 56 | 1' 6 5 3 | 2 - - 0 | 3 - 6 1' | 2' - 1' 6 | 5 6 3 5 | 2 - - 0 | ${rest(8)}
          2' - 3' 2' | 6 - 1' 0 | 5 - 6 1' | 2' - - 0 | 3' 2' 1' 6 | 2' 1' 6 5 | 6 5 3 5 | 2 - - -`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.15,
      },
      {
        notes: `${rest(8)} (2,2)0 66 55 33 | (2,2)0 33 55 66 | (5,5)0 1'1' 66 55 | 22 33 2 0 | (6,6)0 3'3' 2'2' 1'1' | (2,2)0 2'2' 1'1' 66 |
          5566 3355 2233 1122 | 2 0 0 2356 | ${rest(8)}`,
        play: ZITHER,
        key: D,
        gain: 1.0,
        pan: 0.1,
      },
      {
        notes: "2 - 0 2 | 2 - 0 6, | 5, - 0 5, | 2 - 0 2 | 6, - 0 6, | 2 - 0 2 | 5, - 0 5, | 2 - 2 5, | ".repeat(3),
        play: BASS,
        key: D / 2,
        gain: 0.6,
      },
      { notes: "1 0-11 1 0 | 1 0-11 1 01 | 1 0-11 1 0 | 1 1 1-11 1 | ".repeat(6), play: BIG_DRUM, key: 66, gain: 0.9 },
      { notes: "0 1-11 0 1-11 | 0 1-11 0 1 | ".repeat(12), play: SMALL_DRUM, key: 210, gain: 0.4, pan: 0.25 },
      { notes: `1 - - - | ${rest(7)}`.repeat(3), play: BIG_GONG, key: 220, gain: 0.4, pan: -0.2 },
      { notes: "1 01 1 01 | ".repeat(24), play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
    ],
    [0.28, 1.1],
  ),
  // something large breathes in the dark
  Kelm_bgm_003: tune(
    104,
    20,
    [
      { notes: creep.repeat(10), play: LUTE, key: D / 2, gain: 0.4, pan: -0.3 },
      {
        notes: `${rest(4)} 6, - - 1 | 2 - 1 6, | 5, - - 3, | 6, - - 0 | 6, - 1 2 | 3 - - 5 | 2 - 1 6, | 5, - - 0 | 3 - - 2 | 1 - 6, - | 2 - 1 5, | 6, - - - |
          ${rest(4)}`,
        play: LOW_FLUTE,
        key: D,
        gain: 0.7,
        pan: 0.2,
      },
      {
        notes: `(6,,6,) - 0 0 | 0 0 1 6, | (3,,3,) - 0 0 | 0 0 2 3 | ${rest(8)} (6,,6,) - 3333 3333 | 2222 2 1111 1 | (2,,2,) - 2222 2222 | 5,5,5,5, 5, 6,6,6,6, 6, |
          6 0 5 0 | 3 0 2 0 | 3 0 2 0 | 1 0 6, 0 |`,
        play: ZITHER,
        key: D,
        gain: 1.0,
        pan: 0,
      },
      { notes: "6, - - - | 6, - - 5, | 3, - - - | 6, - 5, - | ".repeat(5), play: BASS, key: D / 2, gain: 0.6 },
      { notes: "1 0 0 11 | 0 1 0 0 | 1 0 0 11 | 0 1 01 1 | ".repeat(5), play: BIG_DRUM, key: 58, gain: 0.9 },
      { notes: "0 0 1 0 | 0 0 1 0111 | ".repeat(10), play: SMALL_DRUM, key: 150, gain: 0.4, pan: 0.3 },
      { notes: `1 - - - | ${rest(3)}`.repeat(5), play: BIG_GONG, key: 130, gain: 0.4, pan: -0.2 },
    ],
    [0.35, 1.6],
  ),
};
