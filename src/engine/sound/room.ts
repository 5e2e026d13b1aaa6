import { RATE } from "./signal";

/** Lengths of the ways that sound takes between the walls, in samples; no two have a common rhythm. */
const WAYS = [907, 1151, 1373, 1613, 1847, 2081, 2311, 2557];

/** Adds the room that a sound is played in. A loop's room rings on from its end into its start. */
export function addRoom(sides: readonly Float32Array[], share: number, ring: number, loops: boolean): void {
  const left = sides[0] as Float32Array;
  const right = sides[1] ?? left;
  const lines = WAYS.map((way) => new Float32Array(way));
  const places = new Int32Array(WAYS.length);
  const damped = new Float32Array(WAYS.length);
  const keeps = WAYS.map((way) => 10 ** ((-3 * way) / (ring * RATE)));
  const { length } = left;
  const before = loops ? Math.min(length, Math.round(ring * RATE)) : 0;
  const wet = share * 0.5;
  const dry = 1 - share * 0.5;
  for (let n = -before; n < length; n++) {
    const i = n < 0 ? n + length : n;
    const inLeft = left[i] as number;
    const inRight = right[i] as number;
    let sum = 0;
    let outLeft = 0;
    let outRight = 0;
    for (let k = 0; k < 8; k++) {
      const value = (lines[k] as Float32Array)[places[k] as number] as number;
      // walls swallow the high tones first
      const soft = (damped[k] as number) + (value - (damped[k] as number)) * 0.45;
      damped[k] = soft;
      sum += soft;
      if (k & 1) outRight += k & 2 ? soft : -soft;
      else outLeft += k & 2 ? soft : -soft;
    }
    sum *= 0.25;
    for (let k = 0; k < 8; k++) {
      const line = lines[k] as Float32Array;
      const place = places[k] as number;
      line[place] = ((damped[k] as number) - sum) * (keeps[k] as number) + (k & 1 ? inRight : inLeft);
      places[k] = place + 1 === line.length ? 0 : place + 1;
    }
    if (n < 0) continue;
    left[i] = inLeft * dry + outLeft * wet;
    if (right !== left) right[i] = inRight * dry + outRight * wet;
  }
}
