import { BASS, BELLS, BIG_DRUM, BLOCK, D, FLUTE, LOW_FLUTE, LUTE, SHAKER, ZITHER } from "./instruments";
import { rest, tune } from "./sound";

/** The zither's broken chords. */
const chords = {
  1: "1,5, 12 5 3",
  6: "6,,3, 6,1 3 -",
  2: "2,6, 23 6 -",
  5: "5,,2, 5,6, 2 5",
  H: "1,5, 13 5 1'",
};
const strolling = {
  1: "1,5, 15, 1,5, 35,",
  6: "6,,3, 6,3, 6,,3, 13,",
  5: "5,,2, 5,2, 5,,2, 5,2",
};
const hopping = {
  1: "1 5, 13 5,",
  6: "6, 3 6,1 3",
  2: "2 6, 26 6,",
  5: "5, 2 5,6, 2",
};
const steps = { 1: "1 0 5, 0", 6: "6, 0 3, 0", 2: "2 0 6, 0", 5: "5, 0 2 0" };

export default {
  // an evening by the river: zither and flute take turns, with room to breathe
  bgm_start: tune({
    beatsPerMinute: 78,
    harmony: "1651 165H 6151 625H 165H",
    room: [0.35, 1.6],
    parts: [
      { patterns: chords, play: ZITHER, gain: 0.45, pan: -0.25 },
      {
        notes: `5 - 3 56 | 1' - 6 - | 5 65 3 2 | 5 - - 0 | ${rest(8)}
          6 - 5 3 | 2 35 6 - | 5 6 1'6 53 | 5 - - 23561'2'3'5' | ${rest(4)}`,
        play: ZITHER,
        pan: -0.1,
      },
      {
        notes: `${rest(4)} 5 - 3 56 | 1' 2'1' 6 5 | 3 - 2 16, | 1 - - 0 | 3' - 2' 1'6 | 1' - 6 0 | 5 6 1' 65 | 5 - - 0 |
          ${rest(4)} 3 - 5 6 | 1' - 65 3 | 2 3 5 32 | 1 - - -`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.2,
      },
      {
        notes: `${rest(12)} 6, - - - | 2 - - - | 5, - 6, - | 5, - - 0 | ${rest(4)}`,
        play: LOW_FLUTE,
        gain: 0.7,
        pan: 0.35,
      },
      { notes: `${rest(3)} 0 0 5' 1''`, play: BELLS, gain: 0.3, pan: 0.5 },
      { notes: "1 0 0 0 | 0 0 0 0 | 1 0 0 0 | 0 0 01 0", play: BIG_DRUM, key: 73, gain: 0.5 },
    ],
  }),
  // on the road with a light pack
  bgm_game: tune({
    beatsPerMinute: 100,
    harmony: "1561 6151 1511 6151 1651",
    room: [0.3, 1],
    parts: [
      { patterns: strolling, play: ZITHER, gain: 0.45, pan: -0.3 },
      {
        notes: `3 5 5 65 | 3 21 2 - | 3 5 6 1'6 | 5 - - 0 | 6 1' 1' 65 | 3 56 5 - | 2 3 5 32 | 1 - - 0 | ${rest(4)}
          1' 65 6 - | 5 32 3 - | 2 3 5 6 | 1' - - 0 | ${rest(4)}`,
        play: FLUTE,
        gain: 0.75,
        pan: 0.15,
      },
      {
        notes: `${rest(8)} 1'1' 6 5 3 | 56 53 2 - | 35 65 3 2 | 12 35 65 61' | ${rest(4)}
          5 - 3 5 | 6 - 1' 6 | 5 32 2 - | 1 - - 0`,
        play: ZITHER,
        key: D * 2,
        pan: 0.1,
      },
      { patterns: steps, play: BASS, key: D / 2, gain: 0.55 },
      { notes: "5 01 1 0 | 5 01 1 11", play: BLOCK, key: 700, gain: 0.25, pan: 0.5 },
      { notes: "01 01 01 01", play: SHAKER, key: 1, gain: 0.2, pan: -0.5 },
    ],
  }),
  // marbles on the stairs
  lvQuorl_bgm: tune({
    beatsPerMinute: 116,
    harmony: "1625 1651 6515 6511 6125 1651",
    room: [0.25, 0.8],
    parts: [
      { patterns: hopping, play: LUTE, gain: 0.45, pan: -0.3 },
      {
        notes: `1'0 61' 5 0 | 60 56 3 0 | 20 35 6 5 | 5 - 0 0 | 1'0 61' 2' 0 | 1'0 65 3 0 | 50 32 1 2 | 1 - 0 0 | ${rest(4)}
          3'0 2'1' 6 0 | 2'0 1'6 5 0 | 35 61' 65 32 | 1 - 0 0 | ${rest(4)}
          1'0 61' 5 0 | 60 56 3 0 | 20 35 21 6, | 1 - 0 0`,
        play: ZITHER,
        key: D * 2,
        gain: 0.9,
        pan: 0.1,
      },
      {
        notes: `${rest(8)} 6 - 5 3 | 5 - 3 2 | 3 - 5 6 | 5 - - 0 | ${rest(4)}
          6 - 1' 6 | 5 - 3 0 | 2 3 5 6 | 5 - - 0 | ${rest(4)}`,
        play: FLUTE,
        gain: 0.7,
        pan: 0.2,
      },
      { patterns: steps, play: BASS, key: D / 2, gain: 0.5 },
      { notes: "0 5 0 51 | 0 5 1 51", play: BLOCK, key: 760, gain: 0.3, pan: 0.5 },
      { notes: "1 0 0 0 | 1 0 01 0", play: BIG_DRUM, key: 80, gain: 0.6 },
      { notes: "01 01 01 01", play: SHAKER, key: 1, gain: 0.18, pan: -0.5 },
    ],
  }),
};
