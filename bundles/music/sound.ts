import { type Layer, type Phrase, type Recipe, SoundClip } from "#engine";
import { D } from "./instruments";

type Manner = Omit<Recipe, "layers" | "level">;

/** An effect of a loudness in dB: everyday sounds lie near -24, as the music does; what matters lies above. */
export function effect(level: number, layers: Layer[], manner: Manner = {}): SoundClip {
  return new SoundClip({ layers, level, ...manner });
}

type Part = Omit<Phrase, "beat" | "key"> & { key?: number };

/** Bars of four beats without a note. */
export const rest = (bars: number): string => "0 0 0 0 | ".repeat(bars);

/** A piece of music that goes round; all parts are as long as it. */
export function tune(
  beatsPerMinute: number,
  bars: number,
  parts: Part[],
  room: Recipe["room"] = [0.3, 1.3],
): SoundClip {
  const beat = 60 / beatsPerMinute;
  const layers = parts.map((part) => ({ key: D, pan: 0, loose: 0.006, ...part, beat }));
  return new SoundClip({ layers, level: -24, loop: bars * 4 * beat, room });
}
