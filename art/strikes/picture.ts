import { ARENA_DENSITY, type Picture } from "../hand/picture";

/** A picture of the arena. Its node stands where the middle of the canvas is. */
export const strike = (svg: string, left: number, top: number, width: number, height: number): Picture => ({
  svg,
  left,
  top,
  width,
  height,
  density: ARENA_DENSITY,
});

/** The same with the origin in the middle. */
export const centred = (svg: string, width: number, height = width): Picture =>
  strike(svg, -width / 2, -height / 2, width, height);
