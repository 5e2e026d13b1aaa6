import { boxOf } from "../hand/box";
import type { Picture } from "../hand/picture";

/** Size at which they are sharpest: a large slot's. */
const SIDE = 112;
/** Small drawings stay small. */
const LEAST = 116;

/** Icons by their names, on their way into an atlas; each is moved and scaled until it fills its square. */
export function icons(drawings: Record<string, string>, atlas: string, size = SIDE): Record<string, Picture> {
  return Object.fromEntries(Object.entries(drawings).map(([name, svg]) => [name, { ...fitted(svg, size), atlas }]));
}

function fitted(svg: string, size: number): Picture {
  const { left, top, right, bottom } = boxOf(svg);
  const side = Math.max(right - left, bottom - top, LEAST) + 5;
  const middle = `${-(left + right) / 2} ${-(top + bottom) / 2}`;
  return {
    svg: `<g transform="scale(${size / side}) translate(${middle})">${svg}</g>`,
    width: size,
    height: size,
    left: -size / 2,
    top: -size / 2,
  };
}
