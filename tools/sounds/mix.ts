import type { SoundClip } from "../../src/engine/assets/sound-clip";
import { Ensemble } from "../../src/engine/sound/ensemble";
import { render } from "../../src/engine/sound/render";
import { RATE } from "../../src/engine/sound/signal";
import type { Take } from "./Recorder";

const made = new Map<SoundClip, Map<number, Float32Array>>();

/** An effect's samples as they are heard when it is played so fast. */
export function samplesOf({ clip, speed }: Take): Float32Array {
  const speeds = made.get(clip) ?? new Map(render(clip.recipe).map((side) => [1, side]));
  made.set(clip, speeds);
  const samples = speeds.get(speed) ?? hurry(speeds.get(1) as Float32Array, speed);
  speeds.set(speed, samples);
  return samples;
}

function hurry(side: Float32Array, speed: number): Float32Array {
  return Float32Array.from({ length: Math.floor((side.length - 1) / speed) }, (_, i) => {
    const place = Math.floor(i * speed);
    const from = side[place] as number;
    return from + ((side[place + 1] as number) - from) * (i * speed - place);
  });
}

/** Puts effects together, each at its place. */
export function mixEffects(takes: readonly Take[], seconds: number): Float32Array {
  const out = new Float32Array(Math.ceil(seconds * RATE));
  for (const take of takes) add(out, samplesOf(take), take, Math.round((take.offset / take.speed) * RATE));
  return out;
}

/** Plays tunes one after the other, with two sides. */
export function mixTunes(takes: readonly Take[], seconds: number): [Float32Array, Float32Array] {
  const sides = [0, 1].map(() => new Float32Array(Math.ceil(seconds * RATE)));
  for (const take of takes) {
    const length = Math.min(take.to, seconds) - take.from + 2 * take.fade;
    new Ensemble(take.clip.recipe, take.offset).play(length).forEach((samples, k) => {
      add(sides[k] as Float32Array, samples, take, 0);
    });
  }
  return sides as [Float32Array, Float32Array];
}

function add(out: Float32Array, samples: Float32Array, take: Take, first: number): void {
  const { from, to, volume, fade, loop } = take;
  const start = Math.round(from * RATE);
  const cut = start + Math.round((to - from) * RATE);
  const gone = cut + 2 * fade * RATE;
  const last = Math.min(out.length, gone, loop ? gone : start + samples.length - first);
  const keep = Math.exp(-3 / (fade * RATE));
  let gain = volume;
  for (let i = start; i < last; i++) {
    if (i >= cut) gain *= keep;
    out[i] = (out[i] as number) + (samples[(first + i - start) % samples.length] as number) * gain;
  }
}
