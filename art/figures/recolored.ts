import { mix } from "../hand/tokens";
import { type Draw, type Figure, looksOf } from "./figure";

/** The same figure, with every colour of its drawings changed. */
function recolored(figure: Figure, change: (color: string) => string): Figure {
  const repaint =
    (draw: Draw): Draw =>
    (fig) => {
      const before = fig.items.length;
      draw(fig);
      for (const item of fig.items.slice(before)) {
        if (item.kind === "line") item.color = change(item.color);
        else item.fill = change(item.fill);
        if (item.kind === "part" && item.s) item.s = change(item.s);
      }
    };
  const parts = figure.parts.map((part) => ({
    ...part,
    draw: Object.fromEntries(Object.entries(looksOf(part)).map(([look, draw]) => [look, repaint(draw)])),
  }));
  return { ...figure, parts };
}

/** From black to white. */
function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
  return (0.3 * red + 0.6 * green + 0.1 * blue) / 255;
}

/** Somebody's likeness out of other colours, of which the first is for what is dark about him, and the last for what is bright. */
export function likeness(figure: Figure, ...ramp: [string, string, ...string[]]): Figure {
  return recolored(figure, (color) => {
    const place = brightness(color.length === 4 ? color.replace(/\w/g, "$&$&") : color) * (ramp.length - 1);
    const from = Math.min(Math.floor(place), ramp.length - 2);
    return mix(ramp[from] as string, ramp[from + 1] as string, place - from);
  });
}
