import { RATE } from "./signal";

/** A room is dull enough for half the samples. */
const STEP = 2;
/** Lengths of the ways that sound takes between the walls, in steps; no two have a common rhythm. */
const WAYS = Int32Array.of(709, 907, 1103, 1297, 1483, 1693, 1883, 2099);
const MEAN_WAY = 1397;
/** Room for the longest way, as a power of two. */
const SIZE = 4096;

/** Scatters a sound a little, as furniture does, so that no single echo stands out. */
class Furniture {
  private readonly line: Float32Array;
  private place = 0;

  constructor(size: number) {
    this.line = new Float32Array(size);
  }

  scatter(samples: Float32Array): void {
    const { line } = this;
    let { place } = this;
    for (let i = 0; i < samples.length; i++) {
      const late = line[place] as number;
      const held = (samples[i] as number) + 0.6 * late;
      line[place] = held;
      samples[i] = late - 0.6 * held;
      if (++place === line.length) place = 0;
    }
    this.place = place;
  }
}

/** The room that something is played in. What it is given rings on in what it is given next. */
export class Room {
  private readonly furniture = [
    [new Furniture(121), new Furniture(279)],
    [new Furniture(131), new Furniture(261)],
  ] as const;
  private readonly keeps: Float32Array;
  private readonly lines = new Float32Array(WAYS.length * SIZE);
  private readonly damped = new Float32Array(WAYS.length);
  private readonly wet: number;
  private step = 0;
  private last: readonly [number, number] = [0, 0];

  /** The share is how strong the room is beside the sound itself, `ring` how many seconds it goes on. */
  constructor(share: number, ring: number) {
    const echo = (ring * RATE) / STEP;
    this.keeps = Float32Array.from(WAYS, (way) => 10 ** ((-3 * way) / echo));
    // four ways a side, each as loud as all its echoes together
    this.wet = share * Math.sqrt((1 - 10 ** ((-6 * MEAN_WAY) / echo)) / 4);
  }

  add(sides: readonly Float32Array[]): void {
    const { keeps, lines, damped, wet } = this;
    const left = sides[0] as Float32Array;
    const right = sides[1] ?? left;
    const sentLeft = this.enter(left, 0);
    const sentRight = right === left ? sentLeft : this.enter(right, 1);
    let [lastLeft, lastRight] = this.last;
    for (let n = 0; n < sentLeft.length; n++) {
      const step = this.step + n;
      let sum = 0;
      let outLeft = 0;
      let outRight = 0;
      for (let k = 0; k < 8; k++) {
        const value = lines[k * SIZE + ((step - (WAYS[k] as number)) & (SIZE - 1))] as number;
        // walls swallow the high tones first
        const soft = (damped[k] as number) + (value - (damped[k] as number)) * 0.7;
        damped[k] = soft;
        sum += soft * 0.25;
        if (k & 1) outRight += k & 2 ? soft : -soft;
        else outLeft += k & 2 ? soft : -soft;
      }
      const place = step & (SIZE - 1);
      for (let k = 0; k < 8; k++) {
        const sent = ((k & 1 ? sentRight : sentLeft)[n] as number) - sum * (keeps[k] as number);
        lines[k * SIZE + place] = (damped[k] as number) * (keeps[k] as number) + sent;
      }
      // the sample between two steps lies half-way
      const i = n * STEP;
      left[i] = (left[i] as number) + ((lastLeft + outLeft) / 2) * wet;
      if (i + 1 < left.length) left[i + 1] = (left[i + 1] as number) + outLeft * wet;
      if (right !== left) {
        right[i] = (right[i] as number) + ((lastRight + outRight) / 2) * wet;
        if (i + 1 < left.length) right[i + 1] = (right[i + 1] as number) + outRight * wet;
      }
      lastLeft = outLeft;
      lastRight = outRight;
    }
    this.last = [lastLeft, lastRight];
    this.step += sentLeft.length;
  }

  /** What a side sends into the room, step by step. */
  private enter(side: Float32Array, which: 0 | 1): Float32Array {
    const sent = new Float32Array(Math.ceil(side.length / STEP));
    for (let n = 0; n < sent.length; n++) {
      const i = n * STEP;
      sent[n] = ((side[i] as number) + (side[i + 1] ?? 0)) / 2;
    }
    for (const piece of this.furniture[which]) piece.scatter(sent);
    return sent;
  }
}
