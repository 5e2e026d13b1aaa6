import { RATE } from "./signal";

/** A fortieth of a second; five of them are the time in which the ear takes a sound in. */
const WINDOW = RATE / 40;

/**
 * How loud a sound is to the ear, in dB, at its loudest moment or on the whole. What the small speaker of a phone
 * cannot give does not count, and a short sound is softer than a long one.
 */
export function loudness(sides: readonly Float32Array[], whole = false): number {
  const { length } = sides[0] as Float32Array;
  const powers = new Float64Array(Math.ceil(length / WINDOW));
  for (const side of sides) addPowers(side, powers, 1 / sides.length);
  let sum = 0;
  let most = 0;
  let moment = 0;
  for (let k = 0; k < powers.length; k++) {
    const power = powers[k] as number;
    sum += power;
    moment += power - (powers[k - 5] ?? 0);
    most = Math.max(most, moment);
  }
  return 10 * Math.log10((whole ? sum / length : most / (5 * WINDOW)) + 1e-12);
}

/** Adds the power of each window, without the lows and with more of the highs. */
function addPowers(side: Float32Array, powers: Float64Array, share: number): void {
  const keepLow = Math.exp((-2 * Math.PI * 180) / RATE);
  const keepHigh = Math.exp((-2 * Math.PI * 1500) / RATE);
  let last = 0;
  let low = 0;
  let high = 0;
  for (let k = 0; k < powers.length; k++) {
    const end = Math.min(side.length, (k + 1) * WINDOW);
    let sum = 0;
    for (let i = k * WINDOW; i < end; i++) {
      const value = side[i] as number;
      const before = low;
      low = keepLow * (low + value - last);
      last = value;
      high = keepHigh * (high + low - before);
      const heard = low + 0.5 * high;
      sum += heard * heard;
    }
    powers[k] = (powers[k] as number) + sum * share;
  }
}
