import { RATE } from "./signal";

/** A fortieth of a second; five of them are the time in which the ear takes a sound in. */
const WINDOW = RATE / 40;

/**
 * How loud an effect is to the ear, in dB, at its loudest moment. What the small speaker of a phone cannot give does
 * not count, and a short sound is softer than a long one.
 */
export function loudness(samples: Float32Array): number {
  const powers = powersOf(samples);
  let most = 0;
  let moment = 0;
  for (let k = 0; k < powers.length; k++) {
    moment += (powers[k] as number) - (powers[k - 5] ?? 0);
    most = Math.max(most, moment);
  }
  return 10 * Math.log10(most / (5 * WINDOW) + 1e-12);
}

/** The power of each window, without the lows and with more of the highs. */
function powersOf(samples: Float32Array): Float64Array {
  const powers = new Float64Array(Math.ceil(samples.length / WINDOW));
  const keepLow = Math.exp((-2 * Math.PI * 180) / RATE);
  const keepHigh = Math.exp((-2 * Math.PI * 1500) / RATE);
  let last = 0;
  let low = 0;
  let high = 0;
  for (let k = 0; k < powers.length; k++) {
    const end = Math.min(samples.length, (k + 1) * WINDOW);
    let sum = 0;
    for (let i = k * WINDOW; i < end; i++) {
      const value = samples[i] as number;
      const before = low;
      low = keepLow * (low + value - last);
      last = value;
      high = keepHigh * (high + low - before);
      const heard = low + 0.5 * high;
      sum += heard * heard;
    }
    powers[k] = sum;
  }
  return powers;
}
