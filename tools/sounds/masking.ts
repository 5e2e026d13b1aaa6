import { RATE } from "../../src/engine/sound/signal";
import { transform } from "./spectrum";

/** Samples that the ear takes in together, and between two looks. */
const WINDOW = RATE / 20;
const STEP = WINDOW / 2;
const SIZE = 2048;
/** Only how it begins makes a sound noticed. */
const FIRST = RATE;
const BANDS = 21;
const LOWEST = 100;
const HIGHEST = 14000;

const bandOf = (hz: number): number => Math.floor((BANDS * Math.log(hz / LOWEST)) / Math.log(HIGHEST / LOWEST));
const bandOfBin = Int32Array.from({ length: SIZE / 2 }, (_, k) => bandOf((k * RATE) / SIZE));
const hill = Float64Array.from({ length: WINDOW }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / WINDOW));

/** Share of a sound's power that stands out from everything else, band by band and moment by moment. */
export function standingOut(own: Float32Array, volume: number, all: Float32Array, start: number): number {
  const end = Math.min(own.length, FIRST);
  let heard = 0;
  let whole = 0;
  // a blow is over before a window that begins with it has opened
  for (let at = -STEP; at < end; at += STEP) {
    const { own: mine, rest } = powersOf(own, volume, all, start, at);
    mine.forEach((power, band) => {
      whole += power;
      if (power > (rest[band] as number)) heard += power;
    });
  }
  return heard / (whole || 1);
}

/** By band: what the sound itself holds in a window, and what sounds beside it. */
function powersOf(own: Float32Array, volume: number, all: Float32Array, start: number, at: number) {
  const re = new Float64Array(SIZE);
  const im = new Float64Array(SIZE);
  for (let i = 0; i < WINDOW; i++) {
    const mine = (own[at + i] ?? 0) * volume;
    re[i] = mine * (hill[i] as number);
    im[i] = ((all[start + at + i] ?? 0) - mine) * (hill[i] as number);
  }
  transform(re, im);
  const powers = { own: new Float64Array(BANDS), rest: new Float64Array(BANDS) };
  for (let k = 1; k < SIZE / 2; k++) {
    const band = bandOfBin[k] as number;
    if (band < 0 || band >= BANDS) continue;
    // both went through one transform, and are told apart by how they are mirrored
    const [a, b, c, d] = [re[k], im[k], re[SIZE - k], im[SIZE - k]] as [number, number, number, number];
    powers.own[band] = (powers.own[band] as number) + (a + c) ** 2 + (b - d) ** 2;
    powers.rest[band] = (powers.rest[band] as number) + (b + d) ** 2 + (c - a) ** 2;
  }
  return powers;
}
