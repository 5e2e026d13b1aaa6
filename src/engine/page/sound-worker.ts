import { Ensemble } from "../sound/ensemble";
import type { Recipe } from "../sound/recipe";
import { render } from "../sound/render";

/** An effect as a whole, or so many seconds of a tune: with its recipe from some second on, without one the next. */
export interface Order {
  recipe?: Recipe;
  from?: number;
  seconds?: number;
}

let ensemble: Ensemble | null = null;

/** Makes samples one after the other, away from the frames. */
self.onmessage = ({ data }: MessageEvent<Order>) => {
  const sides = make(data);
  self.postMessage(sides, { transfer: sides.map((side) => side.buffer) });
};

function make({ recipe, from, seconds }: Order): Float32Array[] {
  if (recipe && !seconds) return render(recipe);
  if (recipe) ensemble = new Ensemble(recipe, from);
  return ensemble?.play(seconds ?? 0) ?? [];
}
