import { BASS, BIG_DRUM, BLOCK, D, FIDDLE, FLUTE, LOW_FLUTE, LUTE, SHAKER, SMALL_DRUM, ZITHER } from "../instruments";
import { rest, restful, tune } from "../sound";

const skipping = {
  5: "5,2 55, 25 5,2",
  1: "1,5, 11, 5,1 1,5,",
  2: "2,6, 22, 6,2 2,6,",
  6: "6,3 66, 36 6,3",
};
const bounce = { 5: "5, 05, 0 2", 1: "1 01 0 5,", 2: "2 02 0 2", 6: "6, 06, 0 3" };

/** Through the bamboo at a run. */
export default tune({
  level: -9.7,
  beatsPerMinute: 118,
  harmony: "5512 5625 5512 1625 5512 5625 2255 1122 1166 2255 1166 5625 5512 5625 2255 1122",
  room: [0.25, 1],
  parts: [
    { patterns: skipping, play: LUTE, gain: 0.55, pan: -0.35, swell: restful },
    {
      notes: `5 56 1' 6 | 5 - 3 2 | 5 56 1' 2' | 5 - - 0 | 3' 2'1' 6 1' | 6 - 5 3 | 2 35 6 32 | 5 - 0 0 | ${rest(8)}
        56 1'6 56 1'2' | 3'2' 1'6 5 0 | 35 65 35 61' | 2' - 0 0 | 3'2' 1'2' 61' 56 | 35 61' 5 3 | 23 56 32 12 | 5 - - 0 |
        0 0 0 0 | 0 0 56 1'2' | 0 0 0 0 | 0 0 23 56 | ${rest(2)} 0 61' 2'3' 0 | 2222 2222 5555 6666 | ${rest(8)}
        5 35 1' 5 | 1'2' 1'6 5 0 | 3 13 6 3 | 61' 65 3 0 | 2 35 6 5 | 1'6 56 1' 2' | 3'2' 1'6 56 3 | 5 - 0 0 |
        ${rest(3)} 0 0 56 1'2' | ${rest(3)} 0 0 23 56 |
        0 0 0 0 | 0 0 61' 2'3' | 0 0 0 0 | 0 0 53 21 | ${rest(2)} 0 23 56 0 | 2222 2222 5555 6666`,
      play: ZITHER,
      pan: 0.1,
    },
    {
      notes: `${rest(8)} 2' - 1' 6 | 5 - - 6 | 1' - 6 5 | 2 - - 0 | 3 - 5 6 | 1' 2' 6 5 | 6 5 2 3 | 5 - - - | ${rest(4)}
        2 - - - | 3 - - - | 2 - - - | 5 - - - | ${rest(8)}
        1' - 05 1' | 2'3' 2'1' 5 0 | 6 - 03 6 | 1'2' 1'6 3 0 | 2' - 06 2' | 3'5' 3'2' 6 0 | 5'3' 2'1' 65 61' | 2' - - 0 |
        ${rest(8)} 5' - 3' 2' | 3'5' 3'2' 1' - | 1'2' 3' 2'1' 6 | 2' - - 0 | 5' - 3' 2' | 1'2' 3'5' 6' - | 5'3' 2'3' 1' 6 | 5 - - - |
        ${rest(8)}`,
      play: FLUTE,
      gain: 0.75,
      pan: 0.2,
    },
    // a clearing, and somebody who sits there and plays
    {
      notes: `${rest(48)} 5 - - - | 5 - 3 - | 1 - 3 - | 6 - - 0 | 5 - - - | 3 - 6 - | 5 - 3 - | 2 - - 0 |
        6 - - 5 | 3 - 2 - | 5 - 6 1' | 2' - - 0 | 1' - - 6 | 5 - 3 - | 2 - - - | 2 - - 0`,
      play: FIDDLE,
      gain: 0.85,
      pan: -0.1,
    },
    {
      notes: `${rest(24)} 2 - - 5 | 3 - 2 - | 5, - - 1 | 2 - - 0 | 1 - 2 3 | 5 - 3 - | 6 - 5 3 | 2 - - 0 | ${rest(32)}`,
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
});
