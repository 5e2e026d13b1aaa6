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

/** Somebody's likeness: what is dark about him is of one colour, and what is bright of another. */
export const likeness = (figure: Figure, deep: string, pale: string): Figure =>
  recolored(figure, (color) => mix(deep, pale, brightness(color.length === 4 ? color.replace(/\w/g, "$&$&") : color)));
