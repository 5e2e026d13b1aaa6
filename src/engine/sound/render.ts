import { playLayers } from "./layers";
import { loudness } from "./loudness";
import { lengthOf, type Recipe } from "./recipe";
import { Room } from "./room";
import { amplify, Mix } from "./signal";

const SILENCE = 0.0003;

/** Makes the samples of an effect, which has one side. */
export function render(recipe: Recipe): Float32Array[] {
  const { layers, loop, room, drive, level } = recipe;
  const mix = new Mix(lengthOf(recipe), 1, loop !== undefined);
  playLayers(layers, mix);
  const [side] = mix.sides as [Float32Array];
  if (drive) press(side, drive);
  if (room) new Room(...room).add(mix.sides);
  amplify(mix.sides, 10 ** ((level - loudness(side)) / 20));
  return [loop === undefined ? trim(side) : side];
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
