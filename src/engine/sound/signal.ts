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
    const [left, right] = this.sides as [Float32Array, Float32Array?];
    const size = left.length;
    let to = Math.round(at * RATE);
    if (this.loops) to = ((to % size) + size) % size;
    let from = Math.max(0, -to);
    to = Math.max(0, to);
    while (from < samples.length && to < size) {
      const end = Math.min(samples.length, from + size - to);
      if (right) stampBoth(left, right, samples, from, end, to - from, gain, ((pan + 1) * Math.PI) / 4);
      else stamp(left, samples, from, end, to - from, gain);
      if (!this.loops) return;
      from = end;
      to = 0;
    }
  }
}

function stamp(out: Float32Array, samples: Float32Array, from: number, end: number, shift: number, gain: number): void {
  for (let i = from; i < end; i++) out[i + shift] = (out[i + shift] as number) + (samples[i] as number) * gain;
}

function stampBoth(
  left: Float32Array,
  right: Float32Array,
  samples: Float32Array,
  from: number,
  end: number,
  shift: number,
  gain: number,
  angle: number,
): void {
  const toLeft = gain * Math.cos(angle);
  const toRight = gain * Math.sin(angle);
  for (let i = from; i < end; i++) {
    const value = samples[i] as number;
    left[i + shift] = (left[i + shift] as number) + value * toLeft;
    right[i + shift] = (right[i + shift] as number) + value * toRight;
  }
}
