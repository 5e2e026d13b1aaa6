import { BASS, BIG_DRUM, BLOCK, D, FIDDLE, FLUTE, LOW_FLUTE, LUTE, SHAKER, SMALL_DRUM, ZITHER } from "../instruments";
import { rest, restful, tune } from "../sound";

const riding = {
  6: "6,6, 36, 26, 16,",
  5: "5,5, 25, 15, 6,5,",
  3: "3,3, 6,3, 5,3, 6,5,",
  2: "2,2, 6,2, 5,2, 6,1",
};
const pulse = { 6: "6 06 0 6", 5: "5 05 0 5", 3: "3 03 0 5", 2: "2 02 0 2" };
const fading = "1 0 0 0 | 0 0 0 0 | 1 0 0 0 | 0 0 01 0 | 1 0 0 0 | 0 0 01 0 | 1 0 1 0 | 1 1 11 1111 | ";

/** The first fight: hooves and drums, and a theme to whistle. */
export default tune({
  level: -10,
  beatsPerMinute: 126,
  harmony: "6653 6256 6653 6256 6653 6256 2266 5533 2255 6636 6653 6256 6653 6256 2266 5533",
  room: [0.22, 0.9],
  parts: [
    { patterns: riding, play: LUTE, gain: 0.55, pan: -0.35, swell: restful },
    {
      notes: `6 - 5 6 | 1' - 65 3 | 5 - 65 32 | 3 - - 0 | 6 - 5 6 | 1' 2' 3' 2' | 1' 65 3 5 | 6 - - 0 | ${rest(8)}
        3' - 2' 3' | 1' - 6 0 | 2' - 1'6 5 | 6 - 35 6 | 1' - 65 6 | 2' 1' 6 5 | 3 5 65 3 | 6 - - - | ${rest(8)}
        ${rest(3)} 0 0 2'3' 5' | ${rest(12)}
        3' - 5' 3' | 2'3' 2'1' 6 - | 2' - 3' 2' | 1'2' 1'6 5 - | 3' - 5' 6' | 5' 3' 2' - | 1' 65 3 5 | 6 - - - | ${rest(8)}`,
      play: FLUTE,
      gain: 0.75,
      pan: 0.2,
    },
    // what the rider thinks of
    {
      notes: `${rest(32)} 2' - - 1'2' | 6 - - 0 | 5 61' 2' 1' | 5 - - 0 | 3' - - 2'3' | 1' - 6 0 | 5 65 3 5 | 6 - - 0 |
        ${rest(8)} 1' - - - | 6 - - 0 | 5 - - - | 3 - - 0 | 1' - - - | 6 - - - | 3 - - - | 3 - - 0 | ${rest(8)}`,
      play: FIDDLE,
      gain: 0.9,
      pan: -0.1,
    },
    {
      notes: `${rest(8)} 33 23 1 6, | 22 12 6, 5, | 5,5, 12 3 5 | 3 - 0 0 | 66 56 3 2 | 55 35 2 1 | 23 56 1'6 53 |
        6 - 0 3561' | ${rest(8)} 0 0 0 0 | 0 0 0 61' | 0 0 0 0 | 0 0 56 1'3' | 0 0 0 0 | 0 0 0 35 |
        3,3, 3,3, 3,3, 5, | 3,3, 5,5, 6,6,6,6, 1111 | ${rest(7)} 0 0 0 35 |
        06, 6,1 3 3 | 02 21 6, 0 | 05, 5,6, 2 2 | 01 16, 3, 0 | 06, 6,1 3 5 | 6 53 2 0 | 23 56 53 21 | 6, - 0 3561' |
        ${rest(9)} 0 0 23 5 | 0 0 0 0 | 0 0 13 6 | 0 0 0 0 | 0 0 0 56 | 3,3, 3,3, 3,3, 5, | 3,3, 5,5, 6,6,6,6, 1111`,
      play: ZITHER,
      key: D * 2,
      pan: 0.1,
    },
    {
      notes: `${rest(24)} 2 - - 3 | 5 - 3 2 | 6, - - 1 | 3 - - 0 | 5 - - 3 | 2 - 3 5 | 3 - - - | 3 - - 0 |
        ${rest(24)} 6 - - - | 5 - 3 - | 3 - 2 1 | 6, - - 0 | 5 - - 6 | 5 - 3 2 | 3 - - - | 3 - - 0`,
      play: LOW_FLUTE,
      gain: 0.75,
      pan: 0.3,
    },
    { patterns: pulse, play: BASS, key: D / 4, gain: 0.6 },
    {
      notes: `${"1 0 01 0 | 1 0 1 01 | 1 0 01 0 | 1 01 1 11 | ".repeat(2)} ${"1 0 0 0 | 0 0 01 0 | ".repeat(4)}
        ${"1 0 01 01 | 1 0 1 01 | 1 0 01 01 | 1 01 11 11 | ".repeat(2)}
        ${fading} ${"1 0 0 0 | 0 0 01 0 | ".repeat(4)} ${"1 0 01 0 | 1 0 1 01 | 1 0 01 0 | 1 01 1 11 | ".repeat(2)}
        ${"1 0 01 01 | 1 0 1 01 | 1 0 01 01 | 1 01 11 11 | ".repeat(2)} ${fading}`,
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
});
