import type { Picture } from "../hand/picture";

/** A drawing round its origin. */
export const centred = (svg: string, width: number, height = width): Picture => ({
  svg,
  width,
  height,
  left: -width / 2,
  top: -height / 2,
});
