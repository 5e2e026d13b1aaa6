import { RATE } from "./signal";

/** A room is dull enough for half the samples. */
const STEP = 2;
/** Lengths of the ways that sound takes between the walls, in steps; no two have a common rhythm. */
const WAYS = [709, 907, 1103, 1297, 1483, 1693, 1883, 2099];
const MEAN_WAY = 1397;

/** Scatters a sound a little, as furniture does, so that no single echo stands out. */
class Scatterer {
  private readonly line: Float32Array;
  private place = 0;

  constructor(size: number) {
    this.line = new Float32Array(size);
  }

  pass(value: number): number {
    const late = this.line[this.place] as number;
    const held = value + 0.6 * late;
    this.line[this.place] = held;
    if (++this.place === this.line.length) this.place = 0;
    return late - 0.6 * held;
  }
}

/**
 * Adds the room that a sound is played in: its share is how strong it is beside the sound itself. A loop's room rings
 * on from its end into its start.
 */
export function addRoom(sides: readonly Float32Array[], share: number, ring: number, loops: boolean): void {
  const left = sides[0] as Float32Array;
  const right = sides[1] ?? left;
  const scatterers = [new Scatterer(121), new Scatterer(279), new Scatterer(131), new Scatterer(261)] as const;
  const lines = WAYS.map((way) => new Float32Array(way));
  const places = new Int32Array(WAYS.length);
  const damped = new Float32Array(WAYS.length);
  const steps = (ring * RATE) / STEP;
  const keeps = WAYS.map((way) => 10 ** ((-3 * way) / steps));
  const { length } = left;
  const before = loops ? Math.min(length, steps * STEP) : 0;
  // four ways a side, each as loud as all its echoes together
  const wet = share * Math.sqrt((1 - 10 ** ((-6 * MEAN_WAY) / steps)) / 4);
  let lastLeft = 0;
  let lastRight = 0;
  for (let n = -Math.floor(before / STEP) * STEP; n < length; n += STEP) {
    const i = n < 0 ? n + length : n;
    const inLeft = ((left[i] as number) + (left[i + 1] ?? 0)) / 2;
    const inRight = ((right[i] as number) + (right[i + 1] ?? 0)) / 2;
    const softLeft = scatterers[1].pass(scatterers[0].pass(inLeft));
    const softRight = right === left ? softLeft : scatterers[3].pass(scatterers[2].pass(inRight));
    let sum = 0;
    let outLeft = 0;
    let outRight = 0;
    for (let k = 0; k < 8; k++) {
      const value = (lines[k] as Float32Array)[places[k] as number] as number;
      // walls swallow the high tones first
      const soft = (damped[k] as number) + (value - (damped[k] as number)) * 0.7;
      damped[k] = soft;
      sum += soft;
      if (k & 1) outRight += k & 2 ? soft : -soft;
      else outLeft += k & 2 ? soft : -soft;
    }
    sum *= 0.25;
    for (let k = 0; k < 8; k++) {
      const line = lines[k] as Float32Array;
      const place = places[k] as number;
      line[place] = ((damped[k] as number) - sum) * (keeps[k] as number) + (k & 1 ? softRight : softLeft);
      places[k] = place + 1 === line.length ? 0 : place + 1;
    }
    if (n >= 0) {
      addStep(left, i, lastLeft * wet, outLeft * wet);
      if (right !== left) addStep(right, i, lastRight * wet, outRight * wet);
    }
    lastLeft = outLeft;
    lastRight = outRight;
  }
}

function addStep(side: Float32Array, i: number, last: number, now: number): void {
  side[i] = (side[i] as number) + (last + now) / 2;
  if (i + 1 < side.length) side[i + 1] = (side[i + 1] as number) + now;
}
