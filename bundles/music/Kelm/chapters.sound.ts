import { BASS, BIG_DRUM, BIG_GONG, BLOCK, D, FLUTE, LOW_FLUTE, LUTE, SHAKER, SMALL_DRUM, ZITHER } from "../instruments";
import { rest, tune } from "../sound";

/** What the lute drives on with. */
const riding = {
  6: "6,6, 36, 26, 16,",
  5: "5,5, 25, 15, 6,5,",
  3: "3,3, 6,3, 5,3, 6,5,",
  2: "2,2, 6,2, 5,2, 6,1",
};
/** Three and three and two. */
const skipping = {
  5: "5,2 55, 25 5,2",
  1: "1,5, 11, 5,1 1,5,",
  2: "2,6, 22, 6,2 2,6,",
  6: "6,3 66, 36 6,3",
};
const galloping = {
  2: "2,-2,2, 6,-2,2, 2,-2,2, 5,6,",
  5: "5,-5,5, 2-5,5, 5,-5,5, 6,2",
  6: "6,-6,6, 3-6,6, 6,-6,6, 56",
};
const creeping = {
  6: "6,0 06, 10 6,5,",
  3: "6,0 06, 20 16,",
  2: "2,0 02, 50 32,",
  5: "5,0 05, 20 15,",
};

const storming = {
  6: "6,6, 6,3 6,6, 16,",
  3: "3,3, 3,2 3,3, 6,5,",
  2: "2,2, 2,6, 2,2, 32",
  5: "5,5, 5,2 5,5, 6,1",
  1: "11 15 11 21",
};

/** The bass, by what it does in a bar. */
const pulse = { 6: "6 06 0 6", 5: "5 05 0 5", 3: "3 03 0 5", 2: "2 02 0 2" };
const bounce = { 5: "5, 05, 0 2", 1: "1 01 0 5,", 2: "2 02 0 2", 6: "6, 06, 0 3" };
const stride = { 2: "2 - 0 2", 5: "5, - 0 5,", 6: "6, - 0 6," };
const stamp = { 1: "1 01 1 2", 6: "6, 06, 6, 5,", 3: "3, 03, 3, 2,", 2: "2, 02, 2, 1,", 5: "5, 05, 5, 6," };
const drone = { 6: "6, - - -", 3: "3, - - 5,", 2: "2 - - -", 5: "5, - - -" };

/** Strength by every fourth bar: the fight draws breath before the theme comes back. */
const restful = [1, 1, 1, 1, 1, 1, 0.4, 0.5, 1];

export default {
  // the first fight: hooves and drums, and a theme to whistle
  Kelm_bgm_000: tune({
    beatsPerMinute: 126,
    harmony: "6653 6256 6653 6256 6653 6256 2266 5533",
    room: [0.22, 0.9],
    parts: [
      { patterns: riding, play: LUTE, gain: 0.55, pan: -0.35, swell: restful },
      {
        notes: `6 - 5 6 | 1' - 65 3 | 5 - 65 32 | 3 - - 0 | 6 - 5 6 | 1' 2' 3' 2' | 1' 65 3 5 | 6 - - 0 | ${rest(8)}
          3' - 2' 3' | 1' - 6 0 | 2' - 1'6 5 | 6 - 35 6 | 1' - 65 6 | 2' 1' 6 5 | 3 5 65 3 | 6 - - - | ${rest(8)}`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.2,
      },
      {
        notes: `${rest(8)} 33 23 1 6, | 22 12 6, 5, | 5,5, 12 3 5 | 3 - 0 0 | 66 56 3 2 | 55 35 2 1 | 23 56 1'6 53 |
          6 - 0 3561' | ${rest(8)} 0 0 0 0 | 0 0 0 61' | 0 0 0 0 | 0 0 56 1'3' | 0 0 0 0 | 0 0 0 35 |
          3,3, 3,3, 3,3, 5, | 3,3, 5,5, 6,6,6,6, 1111`,
        play: ZITHER,
        key: D * 2,
        pan: 0.1,
      },
      {
        notes: `${rest(24)} 2 - - 3 | 5 - 3 2 | 6, - - 1 | 3 - - 0 | 5 - - 3 | 2 - 3 5 | 3 - - - | 3 - - 0`,
        play: LOW_FLUTE,
        gain: 0.75,
        pan: 0.3,
      },
      { patterns: pulse, play: BASS, key: D / 4, gain: 0.6 },
      {
        notes: `${"1 0 01 0 | 1 0 1 01 | 1 0 01 0 | 1 01 1 11 | ".repeat(2)} ${"1 0 0 0 | 0 0 01 0 | ".repeat(4)}
          ${"1 0 01 01 | 1 0 1 01 | 1 0 01 01 | 1 01 11 11 | ".repeat(2)}
          1 0 0 0 | 0 0 0 0 | 1 0 0 0 | 0 0 01 0 | 1 0 0 0 | 0 0 01 0 | 1 0 1 0 | 1 1 11 1111`,
        play: BIG_DRUM,
        key: 70,
      },
      {
        notes: "0 1 0 1 | 0 1 01 1 | 0 1 0 1 | 0 1 0111 1",
        play: SMALL_DRUM,
        key: 190,
        gain: 0.4,
        pan: 0.25,
        swell: restful,
      },
      { notes: "01 01 01 01", play: SHAKER, key: 1, gain: 0.2, pan: -0.5, swell: restful },
      { notes: "1 0 0 5 | 0 5 0 0", play: BLOCK, key: 820, gain: 0.25, pan: 0.55 },
    ],
  }),
  // through the bamboo at a run
  Kelm_bgm_001: tune({
    beatsPerMinute: 118,
    harmony: "5512 5625 5512 1625 5512 5625 2255 1122",
    room: [0.25, 1],
    parts: [
      { patterns: skipping, play: LUTE, gain: 0.55, pan: -0.35, swell: restful },
      {
        notes: `5 56 1' 6 | 5 - 3 2 | 5 56 1' 2' | 5 - - 0 | 3' 2'1' 6 1' | 6 - 5 3 | 2 35 6 32 | 5 - 0 0 | ${rest(8)}
          56 1'6 56 1'2' | 3'2' 1'6 5 0 | 35 65 35 61' | 2' - 0 0 | 3'2' 1'2' 61' 56 | 35 61' 5 3 | 23 56 32 12 | 5 - - 0 |
          0 0 0 0 | 0 0 56 1'2' | 0 0 0 0 | 0 0 23 56 | ${rest(2)} 0 61' 2'3' 0 | 2222 2222 5555 6666`,
        play: ZITHER,
        pan: 0.1,
      },
      {
        notes: `${rest(8)} 2' - 1' 6 | 5 - - 6 | 1' - 6 5 | 2 - - 0 | 3 - 5 6 | 1' 2' 6 5 | 6 5 2 3 | 5 - - - | ${rest(4)}
          2 - - - | 3 - - - | 2 - - - | 5 - - - | ${rest(8)}`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.2,
      },
      {
        notes: `${rest(24)} 2 - - 5 | 3 - 2 - | 5, - - 1 | 2 - - 0 | 1 - 2 3 | 5 - 3 - | 6 - 5 3 | 2 - - 0`,
        play: LOW_FLUTE,
        gain: 0.75,
        pan: 0.3,
      },
      { patterns: bounce, play: BASS, key: D / 2, gain: 0.55 },
      { notes: "1 01 0 1 | 0 01 0 0 | 1 01 0 1 | 0 01 1 01", play: BIG_DRUM, key: 76, swell: restful },
      { notes: "50 15 01 50 | 50 15 01 51", play: BLOCK, key: 640, gain: 0.25, pan: 0.5 },
      { notes: "0 1 0 1 | 0 1 0 11", play: SMALL_DRUM, key: 240, gain: 0.4, pan: -0.2, swell: restful },
      { notes: "01 01 01 0101", play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
    ],
  }),
  // banners at the mountain gate
  Kelm_bgm_002: tune({
    beatsPerMinute: 132,
    harmony: "2252 6252 2252 6252 2252 6252 6655 2265",
    room: [0.28, 1.1],
    parts: [
      { patterns: galloping, play: LUTE, gain: 0.55, pan: -0.35, swell: restful },
      {
        notes: `2 - 6 5 | 6 - - 56 | 1' 6 5 3 | 2 - - 0 | 3 - 6 1' | 2' - 1' 6 | 5 6 3 5 | 2 - - 0 | ${rest(8)}
          2' - 3' 2' | 6 - 1' 0 | 5 - 6 1' | 2' - - 0 | 3' 2' 1' 6 | 2' 1' 6 5 | 5 6 3 5 | 2 - - - | ${rest(8)}`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.15,
      },
      {
        notes: `${rest(8)} (2,2)0 66 55 33 | (2,2)0 33 55 66 | (5,5)0 1'1' 66 55 | 22 33 2 0 | (6,6)0 3'3' 2'2' 1'1' |
          (2,2)0 2'2' 1'1' 66 | 5566 3355 2233 1122 | 2 0 0 2356 | ${rest(8)}
          (6,,6,) 0 0 0 | 0 0 3 5 | (5,,5,) 0 0 0 | 0 0 2 3 | (2,2) 0 0 0 | 0 0 66 55 | (6,,6,) 0 3333 3333 | 5555 5555 6666 6666`,
        play: ZITHER,
        pan: 0.1,
      },
      {
        notes: `${rest(24)} 6, - 1 2 | 3 - - 0 | 5, - 6, 1 | 2 - - 0 | 2 - 3 5 | 6 - - 5 | 3 - 1 3 | 2 - - 0`,
        play: LOW_FLUTE,
        gain: 0.75,
        pan: 0.3,
      },
      { patterns: stride, play: BASS, key: D / 2, gain: 0.6 },
      { notes: "1 0-11 1 0 | 1 0-11 1 01 | 1 0-11 1 0 | 1 1 1-11 1", play: BIG_DRUM, key: 66, swell: restful },
      { notes: "0 1-11 0 1-11 | 0 1-11 0 1", play: SMALL_DRUM, key: 210, gain: 0.4, pan: 0.25, swell: restful },
      { notes: `1 - - - | ${rest(7)}`, play: BIG_GONG, key: 220, gain: 0.4, pan: -0.2 },
      { notes: "1 01 1 01", play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
    ],
  }),
  // something large breathes in the dark
  Kelm_bgm_003: tune({
    beatsPerMinute: 104,
    harmony: "6636 6256 6325 6656 6666 2233 6636",
    room: [0.35, 1.6],
    parts: [
      { patterns: creeping, play: LUTE, key: D / 2, gain: 0.65, pan: -0.3 },
      {
        notes: `${rest(4)} 6, - - 1 | 2 - 1 6, | 5, - - 3, | 6, - - 0 | 6, - 1 2 | 3 - - 5 | 2 - 3 6, | 5, - - 0 | 3 - - 2 |
          1 - 6, - | 2 - 1 5, | 6, - - - | ${rest(12)}`,
        play: LOW_FLUTE,
        gain: 0.7,
        pan: 0.2,
      },
      {
        notes: `${rest(20)} 6 - - 5 | 6 - - 0 | 3 - - 2 | 3 - - 0 | 6 - 1' - | 2' - 1' 6 | 5 - 3 2 | 3 - - 0`,
        play: FLUTE,
        gain: 0.55,
        pan: -0.1,
      },
      {
        notes: `(6,,6,) - 0 0 | 0 0 1 6, | (3,,3,) - 0 0 | 0 0 2 3 | ${rest(8)}
          (6,,6,) - 3333 3333 | 1111 1 6,6,6,6, 6, | (5,,5,) - 2222 2222 | 3333 3 6,6,6,6, 6, | 6 0 3 0 | 1 0 6, 0 | 6 0 3 0 | 2 0 3 0 |
          (2,,2,) - 0 0 | 0 0 1 2 | (3,,3,) - 0 0 | 0 0 2 3 | (6,,6,) - 0 0 | 0 0 3 5 | (3,,3,) - 0 0 | 0 1 6, 0`,
        play: ZITHER,
        swell: [1, 1, 1, 0.75, 0.75, 1, 1, 1],
      },
      { patterns: drone, play: BASS, key: D / 2, gain: 0.6 },
      { notes: "1 0 0 11 | 0 1 0 0 | 1 0 0 11 | 0 1 01 1", play: BIG_DRUM, key: 58 },
      { notes: "0 0 1 0 | 0 0 1 0111", play: SMALL_DRUM, key: 150, gain: 0.4, pan: 0.3 },
      { notes: `1 - - - | ${rest(3)}`, play: BIG_GONG, key: 130, gain: 0.4, pan: -0.2 },
    ],
  }),
  // two in a ring, and one of them will stay there: heavy steps, a duel, a ground that rises, and the storm
  Kelm_bgm_boss: tune({
    beatsPerMinute: 144,
    harmony: "6665 6633 6622 6533 6611 2233 6655 2363",
    room: [0.3, 1.3],
    parts: [
      { patterns: storming, play: LUTE, key: D / 2, gain: 0.65, pan: -0.3, swell: [0.5, 0.9, 1, 1, 0.6, 1, 1.2, 1.2] },
      {
        notes: `6, - - - | 1 - 6, - | 2 - 1 2 | 3 - - 0 | 6, - - - | 1 - 2 - | 3 - 5 - | 3 - - 0 | ${rest(24)}`,
        play: LOW_FLUTE,
        gain: 0.75,
        pan: 0.3,
      },
      {
        notes: `${rest(8)} 6 - 5 6 | 3 - - 5 | 6 - 1' 6 | 2' - - 0 | 6 1' 6 5 | 3 - 5 3 | 2 - 3 5 | 3 - - 0 |
          ${rest(4)} 6 - - - | 1' - - - | 2' - - - | 3' - - 0 |
          3' - 2' 3' | 6' - - 5' | 5' - 3' 5' | 3' - - 2' | 2' 3' 5' 3' | 6' - 5' 3' | 6' - - - | 3' - - 0`,
        play: FLUTE,
        gain: 0.85,
        pan: 0.2,
      },
      {
        notes: `(6,,6,) 0 0 0 | 0 0 0 6,6, | (6,,6,) 0 0 0 | 0 0 (5,,5,) 0 |
          (6,,6,) 0 0 0 | 0 0 0 6,6, | (3,,3,) 0 0 0 | 0 3,3, 5,5, 3, |
          (6,,6,) 0 0 0 | ${rest(3)} (6,,6,) 0 0 0 | ${rest(2)} 0 0 3333 5555 |
          6,6,6,6, 6,6,6,6, 6,6,6,6, 1 | 6, 0 0 6,1 | 1111 1111 1111 2 | 1 0 0 12 |
          2222 2222 2222 3 | 2 0 0 23 | 3333 3333 3333 3333 | 5555 5555 6666 6666 |
          (6,,6,) 0 (6,6) 0 | 0 6,1 23 56 | (5,,5,) 0 (5,5) 0 | 0 5,6, 12 35 |
          (2,2) 0 (2,2) 0 | (3,3) 0 (3,3) 0 | 66 55 33 22 | 3333 3333 3333 3333`,
        play: ZITHER,
        gain: 0.85,
      },
      { patterns: stamp, play: BASS, key: D / 2, gain: 0.6 },
      {
        notes: `${"1 0 0 11 | 1 0 0 0 | 1 0 0 11 | 1 0 1 1 | ".repeat(2)}
          ${"1 01 0 1 | 1 01 01 1 | 1 01 0 1 | 1 11 01 11 | ".repeat(2)}
          1 0 0 0 | 1 0 0 0 | 1 0 1 0 | 1 0 1 0 | 1 1 1 1 | 1 1 1 1 | 11 11 11 11 | 1111 1111 1111 1111 |
          ${"1 01 01 1 | 1 11 01 11 | ".repeat(4)}`,
        play: BIG_DRUM,
        key: 60,
      },
      {
        notes: `${rest(4)} ${"0 0 1 0 | 0 0 1 01 | ".repeat(2)} ${"0 1 0 1 | 0 1 0 1111 | ".repeat(4)}
          ${rest(4)} 0 1 0 1 | 0 1 0 1 | 01 01 01 01 | 1111 1111 1111 1111 | ${"0 1 01 1 | 0 1 01 1111 | ".repeat(4)}`,
        play: SMALL_DRUM,
        key: 170,
        gain: 0.45,
        pan: 0.3,
      },
      { notes: "01 01 01 01", play: SHAKER, key: 1, gain: 0.2, pan: -0.5, swell: [0.1, 0.6, 1, 1, 0.2, 0.6, 1.2, 1.2] },
      {
        notes: `1 - - - | ${rest(15)} 1 - - - | ${rest(7)} 1 - - - | ${rest(7)}`,
        play: BIG_GONG,
        key: 165,
        gain: 0.7,
        pan: -0.2,
      },
    ],
  }),
};
