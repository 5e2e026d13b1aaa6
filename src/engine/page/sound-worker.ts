import type { Recipe } from "../sound/recipe";
import { render } from "../sound/render";

/** Makes the samples of one sound after the other, away from the frames. */
self.onmessage = ({ data }: MessageEvent<Recipe>) => {
  const sides = render(data);
  self.postMessage(sides, { transfer: sides.map((side) => side.buffer) });
};
