import { playLayers } from "./layers";
import { loudness } from "./loudness";
import { hasSides, lengthOf, type Recipe } from "./recipe";
import { addRoom } from "./room";
import { Mix } from "./signal";

/** The highest sample that a clip may have. */
const PEAK = 0.95;
const SILENCE = 0.0003;

/** Makes the samples of a sound: one side for an effect, two for a tune. */
export function render(recipe: Recipe): Float32Array[] {
  const { layers, loop, room, drive, level } = recipe;
  const isTune = hasSides(recipe);
  const mix = new Mix(lengthOf(recipe), isTune ? 2 : 1, loop !== undefined);
  const { sides } = mix;
  playLayers(layers, mix);
  if (drive) for (const side of sides) press(side, drive);
  if (room) addRoom(sides, ...room, loop !== undefined);
  scale(sides, 10 ** ((level - loudness(sides, isTune)) / 20));
  return loop === undefined ? sides.map(trim) : sides;
}

/** Without what nobody hears at the end. */
function trim(side: Float32Array): Float32Array {
  let end = side.length;
  while (end > 1 && Math.abs(side[end - 1] as number) < SILENCE) end--;
  return side.slice(0, end);
}

function press(side: Float32Array, drive: number): void {
  let peak = 1e-9;
  for (const value of side) peak = Math.max(peak, Math.abs(value));
  const gain = (1 + drive * 4) / peak;
  for (let i = 0; i < side.length; i++) side[i] = Math.tanh((side[i] as number) * gain);
}

/** Peaks are bent rather than cut. */
function scale(sides: readonly Float32Array[], gain: number): void {
  const knee = PEAK * 0.7;
  const rest = PEAK - knee;
  for (const side of sides) {
    for (let i = 0; i < side.length; i++) {
      const value = (side[i] as number) * gain;
      const size = Math.abs(value);
      side[i] = size <= knee ? value : Math.sign(value) * (knee + rest * Math.tanh((size - knee) / rest));
    }
  }
}
