/** Samples a second. */
export const RATE = 32000;
/** Samples between two looks at what moves: pitches and filters. */
export const BLOCK = 32;

/** Numbers from -1 to 1, the same in every run, so that a clip sounds the same whenever it is made. */
export class Chance {
  private state = 0x2545f491;

  next(): number {
    let x = this.state;
    x ^= x << 13;
    x ^= x >>> 17;
    x ^= x << 5;
    this.state = x;
    return x / 2147483648;
  }
}

export const semitones = (count: number): number => 2 ** (count / 12);

/** Lets a band of frequencies through, at full strength in its middle. */
export class Band {
  private a = 0;
  private b = 0;
  private g = 0;
  private k = 1;
  private scale = 1;

  tune(hz: number, octaves: number): void {
    const wide = 2 ** octaves;
    this.k = (wide - 1) / Math.sqrt(wide);
    this.g = Math.tan((Math.PI * Math.min(hz, RATE * 0.45)) / RATE);
    this.scale = 1 / (1 + this.g * (this.g + this.k));
  }

  pass(x: number): number {
    const band = this.scale * (this.a + this.g * (x - this.b));
    const low = this.b + this.g * band;
    this.a = 2 * band - this.a;
    this.b = 2 * low - this.b;
    return this.k * band;
  }
}

/** Where layers are mixed: one or two sides, and for a loop an end that goes on at the start. */
export class Mix {
  readonly sides: Float32Array[];

  constructor(
    seconds: number,
    sides: 1 | 2 = 1,
    private readonly loops = false,
  ) {
    const length = Math.max(1, Math.ceil(seconds * RATE));
    this.sides = Array.from({ length: sides }, () => new Float32Array(length));
  }

  add(samples: Float32Array, at: number, gain = 1, pan = 0): void {
    const start = Math.round(at * RATE);
    if (this.sides.length === 1) {
      this.stamp(this.sides[0] as Float32Array, samples, start, gain);
      return;
    }
    const angle = ((pan + 1) * Math.PI) / 4;
    this.stamp(this.sides[0] as Float32Array, samples, start, gain * Math.cos(angle));
    this.stamp(this.sides[1] as Float32Array, samples, start, gain * Math.sin(angle));
  }

  private stamp(out: Float32Array, samples: Float32Array, start: number, gain: number): void {
    const size = out.length;
    let from = 0;
    let to = this.loops ? ((start % size) + size) % size : start;
    if (to < 0) {
      from = -to;
      to = 0;
    }
    while (from < samples.length && to < size) {
      const count = Math.min(samples.length - from, size - to);
      for (let i = 0; i < count; i++) out[to + i] = (out[to + i] as number) + (samples[from + i] as number) * gain;
      from += count;
      if (!this.loops) return;
      to = 0;
    }
  }
}
