import { RATE } from "./signal";

/** A room is dull enough for half the samples. */
const STEP = 2;
/** Lengths of the ways that sound takes between the walls, in steps; no two have a common rhythm. */
const WAYS = [709, 907, 1103, 1297, 1483, 1693, 1883, 2099];
const MEAN_WAY = 1397;
/** Room for the longest way, as a power of two. */
const SIZE = 4096;

/** Scatters a sound a little, as furniture does, so that no single echo stands out. */
function scatter(samples: Float32Array, size: number): void {
  const line = new Float32Array(size);
  for (let i = 0, place = 0; i < samples.length; i++) {
    const late = line[place] as number;
    const held = (samples[i] as number) + 0.6 * late;
    line[place] = held;
    samples[i] = late - 0.6 * held;
    if (++place === size) place = 0;
  }
}

/** What a side sends into the room, step by step; a loop begins with its own end. */
function enter(side: Float32Array, before: number, sizes: readonly number[]): Float32Array {
  const steps = Math.ceil(side.length / STEP);
  const sent = new Float32Array(before + steps);
  for (let n = 0; n < sent.length; n++) {
    const i = ((n - before + steps) % steps) * STEP;
    sent[n] = ((side[i] as number) + (side[i + 1] ?? 0)) / 2;
  }
  for (const size of sizes) scatter(sent, size);
  return sent;
}

/**
 * Adds the room that a sound is played in: its share is how strong it is beside the sound itself. A loop's room rings
 * on from its end into its start.
 */
export function addRoom(sides: readonly Float32Array[], share: number, ring: number, loops: boolean): void {
  const left = sides[0] as Float32Array;
  const right = sides[1] ?? left;
  const echo = (ring * RATE) / STEP;
  const before = loops ? Math.floor(Math.min(left.length / STEP, echo)) : 0;
  const sentLeft = enter(left, before, [121, 279]);
  const sentRight = right === left ? sentLeft : enter(right, before, [131, 261]);
  const keeps = Float32Array.from(WAYS, (way) => 10 ** ((-3 * way) / echo));
  const ways = Int32Array.from(WAYS);
  const lines = new Float32Array(WAYS.length * SIZE);
  const damped = new Float32Array(WAYS.length);
  // four ways a side, each as loud as all its echoes together
  const wet = share * Math.sqrt((1 - 10 ** ((-6 * MEAN_WAY) / echo)) / 4);
  let lastLeft = 0;
  let lastRight = 0;
  for (let step = 0; step < sentLeft.length; step++) {
    let sum = 0;
    let outLeft = 0;
    let outRight = 0;
    for (let k = 0; k < 8; k++) {
      const value = lines[k * SIZE + ((step - (ways[k] as number)) & (SIZE - 1))] as number;
      // walls swallow the high tones first
      const soft = (damped[k] as number) + (value - (damped[k] as number)) * 0.7;
      damped[k] = soft;
      sum += soft * 0.25;
      if (k & 1) outRight += k & 2 ? soft : -soft;
      else outLeft += k & 2 ? soft : -soft;
    }
    const place = step & (SIZE - 1);
    for (let k = 0; k < 8; k++) {
      const sent = ((k & 1 ? sentRight : sentLeft)[step] as number) - sum * (keeps[k] as number);
      lines[k * SIZE + place] = (damped[k] as number) * (keeps[k] as number) + sent;
    }
    // the sample between two steps lies half-way
    const i = (step - before) * STEP;
    if (i >= 0) {
      left[i] = (left[i] as number) + ((lastLeft + outLeft) / 2) * wet;
      if (i + 1 < left.length) left[i + 1] = (left[i + 1] as number) + outLeft * wet;
      if (right !== left) {
        right[i] = (right[i] as number) + ((lastRight + outRight) / 2) * wet;
        if (i + 1 < left.length) right[i + 1] = (right[i + 1] as number) + outRight * wet;
      }
    }
    lastLeft = outLeft;
    lastRight = outRight;
  }
}
