import { BASS, BIG_DRUM, BLOCK, D, FLUTE, LUTE, SHAKER, SMALL_DRUM, ZITHER } from "../../instruments";
import { rest, tune } from "../../sound";

const whirling = {
  6: "6,-16, 3-16, 6,-16, 2-16,",
  5: "5,-15, 2-15, 5,-15, 6,-15,",
  2: "2,-6,2, 5-6,2 2,-6,2, 3-6,2",
};
const bass = { 6: "6 0 6 06", 5: "5 0 5 05", 2: "2 0 2 02" };

export default {
  // blades in a ring: always turning, never heavy
  战斗bgm: tune({
    level: -8.9,
    beatsPerMinute: 138,
    harmony: "6656 6662 6256 6622 6556 2256",
    room: [0.22, 0.8],
    parts: [
      { patterns: whirling, play: LUTE, gain: 0.55, pan: -0.3 },
      {
        notes: `${rest(4)} 6 65 6 0 | 1' 1'6 5 0 | 3 35 6 5 | 6 - - 0 | 6 65 6 1' | 2' 2'1' 6 0 | 5 56 1' 65 | 6 - - 0 |
          ${rest(12)}`,
        play: ZITHER,
        key: D * 2,
        gain: 0.9,
        pan: 0.1,
      },
      {
        notes: `${rest(12)} 3' - - 2' | 1' - 6 - | 2' - - 1' | 6 - 5 - | 1' - - 6 | 5 - 3 - | 5 - 3 1' | 6 - - - |
          ${rest(4)}`,
        play: FLUTE,
        gain: 0.7,
        pan: 0.2,
      },
      { patterns: bass, play: BASS, key: D / 4, gain: 0.5 },
      { notes: "1 0 1 0 | 1 0 1 01", play: BIG_DRUM, key: 74, gain: 0.85 },
      { notes: "01 01 01 0101 | 01 01 0101 0101", play: SMALL_DRUM, key: 230, gain: 0.3, pan: 0.3 },
      { notes: "0 5 0 5 | 0 5 0 15", play: BLOCK, key: 900, gain: 0.2, pan: 0.5 },
      { notes: "1101 1101 1101 1101", play: SHAKER, key: 1, gain: 0.16, pan: -0.5 },
    ],
  }),
};
