import type { SoundClip } from "../../src/engine/assets/sound-clip";
import { render } from "../../src/engine/sound/render";
import { RATE } from "../../src/engine/sound/signal";
import type { Take } from "./Recorder";

/** Seconds in which a voice fades that was cut. */
const SOFT = 0.012;

const made = new Map<SoundClip, Map<number, Float32Array[]>>();

/** A clip's samples as they are heard when it is played so fast. */
export function samplesOf({ clip, speed }: Pick<Take, "clip" | "speed">): Float32Array[] {
  const speeds = made.get(clip) ?? new Map([[1, render(clip.recipe)]]);
  made.set(clip, speeds);
  const sides = speeds.get(speed) ?? (speeds.get(1) as Float32Array[]).map((side) => hurry(side, speed));
  speeds.set(speed, sides);
  return sides;
}

function hurry(side: Float32Array, speed: number): Float32Array {
  return Float32Array.from({ length: Math.floor((side.length - 1) / speed) }, (_, i) => {
    const place = Math.floor(i * speed);
    const from = side[place] as number;
    return from + ((side[place + 1] as number) - from) * (i * speed - place);
  });
}

/** Puts takes together, each at its place. Effects have one side only. */
export function mix(takes: readonly Take[], seconds: number, sides: 1 | 2): Float32Array[] {
  const out = Array.from({ length: sides }, () => new Float32Array(Math.ceil(seconds * RATE)));
  for (const take of takes) {
    const samples = samplesOf(take);
    out.forEach((side, k) => {
      add(side, samples[k] ?? (samples[0] as Float32Array), take);
    });
  }
  return out;
}

function add(out: Float32Array, samples: Float32Array, { from, to, offset, speed, volume, fade, loop }: Take): void {
  const start = Math.round(from * RATE);
  const first = Math.round((offset / speed) * RATE);
  const cut = start + Math.round((to - from) * RATE);
  const last = Math.min(
    out.length,
    cut + 2 * (fade || SOFT) * RATE,
    loop ? out.length : start + samples.length - first,
  );
  const keep = Math.exp(-3 / ((fade || SOFT) * RATE));
  let gain = volume;
  for (let i = start; i < last; i++) {
    if (i >= cut) gain *= keep;
    out[i] = (out[i] as number) + (samples[(first + i - start) % samples.length] as number) * gain;
  }
}
