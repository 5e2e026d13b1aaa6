import { RATE } from "../../src/engine/sound/signal";

type Filter = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

/** Strength by which it lets through what lies far above a pitch, around it, and far below. */
function filter(hz: number, q: number, high: number, middle: number, low: number): Filter {
  const k = Math.tan((Math.PI * hz) / RATE);
  const whole = 1 + k / q + k * k;
  return [
    (high + (middle * k) / q + low * k * k) / whole,
    (2 * (low * k * k - high)) / whole,
    (high - (middle * k) / q + low * k * k) / whole,
    (2 * (k * k - 1)) / whole,
    (1 - k / q + k * k) / whole,
  ];
}

/** As broadcasters measure it (ITU-R BS.1770): the head lifts the highs, and the ear misses the lowest tones. */
const EAR = [filter(1682, 0.7072, 1.5849, 1.2587, 1), filter(38, 0.5, 1, 0, 0)];
/** The small speaker of a phone gives little below 500 Hz. */
const PHONE = [filter(500, 0.5412, 1, 0, 0), filter(500, 1.3066, 1, 0, 0)];

/** What arrives at the ear, from good speakers or from those of a phone. */
export function hear(samples: Float32Array, onPhone = false): Float32Array {
  const out = samples.slice();
  for (const [b0, b1, b2, a1, a2] of onPhone ? [...EAR, ...PHONE] : EAR) {
    let first = 0;
    let second = 0;
    for (let i = 0; i < out.length; i++) {
      const value = out[i] as number;
      const passed = b0 * value + first;
      first = b1 * value - a1 * passed + second;
      second = b2 * value - a2 * passed;
      out[i] = passed;
    }
  }
  return out;
}

/** A hundredth of a second. */
const CELL = RATE / 100;
/** Cells over which the ear takes a loudness in, and between two looks at it. */
const MOMENT = 40;
const STEP = 10;

/** In LUFS: at its loudest moment, and on the whole without its rests. One side alone sounds from both speakers. */
export function loudnessOf(sides: readonly Float32Array[], onPhone = false): { loudest: number; whole: number } {
  const cells = new Float64Array(Math.ceil((sides[0] as Float32Array).length / CELL) + MOMENT);
  for (const side of sides) {
    hear(side, onPhone).forEach((value, i) => {
      const cell = Math.floor(i / CELL);
      cells[cell] = (cells[cell] as number) + (value * value * 2) / sides.length;
    });
  }
  let sum = 0;
  const moments = cells.map((power, k) => {
    sum += power - (cells[k - MOMENT] ?? 0);
    return Math.max(0, sum) / (MOMENT * CELL);
  });
  const steps = moments.filter((_, k) => k % STEP === STEP - 1);
  const heard = steps.filter((power) => inLufs(power) > -70);
  const whole = heard.filter((power) => power > mean(heard) / 10);
  return { loudest: inLufs(moments.reduce((most, power) => Math.max(most, power), 0)), whole: inLufs(mean(whole)) };
}

const inLufs = (power: number): number => 10 * Math.log10(power + 1e-12) - 0.691;
const mean = (values: Float64Array): number => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);
