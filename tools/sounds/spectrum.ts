import { RATE } from "../../src/engine/sound/signal";

const SIZE = 1024;
const BANDS = 64;
const LOWEST = 60;
const HIGHEST = RATE / 2;

export interface Spectrogram {
  /** By moment, the power in each band in dB, low bands first. */
  moments: Float32Array[];
  /** Mean pitch of all that sounds. */
  centre: number;
  paint(): { width: number; height: number; data: Uint8Array; channels: 3 };
}

/** What a sound holds over time, in bands of equal width to the ear. */
export function spectrogram(samples: Float32Array, hop: number): Spectrogram {
  const re = new Float64Array(SIZE);
  const im = new Float64Array(SIZE);
  const moments: Float32Array[] = [];
  let weighted = 0;
  let total = 0;
  for (let at = -SIZE / 2; at < samples.length - SIZE / 2; at += hop) {
    for (let i = 0; i < SIZE; i++) {
      re[i] = (samples[at + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / SIZE));
      im[i] = 0;
    }
    transform(re, im);
    const powers = new Float32Array(BANDS);
    for (let i = 1; i < SIZE / 2; i++) {
      const hz = (i * RATE) / SIZE;
      const power = ((re[i] as number) ** 2 + (im[i] as number) ** 2) / SIZE ** 2;
      weighted += power * Math.log(hz);
      total += power;
      const band = bandOf(hz);
      // the lowest bands are narrower than a step of the transform: they share it
      const last = Math.min(BANDS - 1, bandOf(hz + RATE / SIZE) - 1);
      for (let k = band; k <= Math.max(band, last); k++) if (k >= 0) powers[k] = (powers[k] as number) + power;
    }
    moments.push(powers.map((power) => 10 * Math.log10(power + 1e-10)));
  }
  return { moments, centre: Math.exp(weighted / (total + 1e-12)), paint: () => paint(moments) };
}

const bandOf = (hz: number): number => Math.floor((BANDS * Math.log(hz / LOWEST)) / Math.log(HIGHEST / LOWEST));

export function transform(re: Float64Array, im: Float64Array): void {
  const n = re.length;
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i >= j) continue;
    [re[i], re[j]] = [re[j] as number, re[i] as number];
    [im[i], im[j]] = [im[j] as number, im[i] as number];
  }
  for (let size = 2; size <= n; size *= 2) {
    const half = size / 2;
    for (let k = 0; k < half; k++) {
      const cos = Math.cos((Math.PI * k) / half);
      const sin = -Math.sin((Math.PI * k) / half);
      for (let i = k; i < n; i += size) {
        const j = i + half;
        const x = (re[j] as number) * cos - (im[j] as number) * sin;
        const y = (re[j] as number) * sin + (im[j] as number) * cos;
        re[j] = (re[i] as number) - x;
        im[j] = (im[i] as number) - y;
        re[i] = (re[i] as number) + x;
        im[i] = (im[i] as number) + y;
      }
    }
  }
}

function paint(moments: readonly Float32Array[]): ReturnType<Spectrogram["paint"]> {
  const width = moments.length;
  const data = new Uint8Array(width * BANDS * 3);
  moments.forEach((powers, x) => {
    powers.forEach((power, band) => {
      const heat = Math.max(0, Math.min(1, (power + 75) / 60));
      const at = ((BANDS - 1 - band) * width + x) * 3;
      data[at] = 255 * Math.min(1, heat * 2.2);
      data[at + 1] = 255 * Math.max(0, heat * 1.8 - 0.6);
      data[at + 2] = 255 * (heat < 0.5 ? 0.25 + heat * 0.6 : Math.max(0, 1.1 - heat * 1.1));
    });
  });
  return { width, height: BANDS, data, channels: 3 };
}

/** A sound's first half second as twenty moments of sixteen bands in dB, none below -60. */
export function bands({ moments }: Spectrogram): Float32Array {
  const perMoment = Math.ceil((0.5 * RATE) / 128 / 20);
  const out = new Float32Array(20 * 16).fill(-60);
  let most = -60;
  for (const powers of moments) for (const power of powers) most = Math.max(most, power);
  for (let t = 0; t < 20; t++) {
    for (let b = 0; b < 16; b++) {
      let power = 0;
      for (const moment of moments.slice(t * perMoment, (t + 1) * perMoment)) {
        for (let k = 0; k < 4; k++) power += 10 ** ((moment[b * 4 + k] as number) / 10) / perMoment;
      }
      out[t * 16 + b] = Math.max(-60, 10 * Math.log10(power + 1e-12) - most);
    }
  }
  return out;
}
