import { glow } from "../../../../../../art/hand/strokes";

/**
 * What enemies send out is dark inside and red outside, with a thin pale line that keeps it apart from the crowd. Of what
 * flies only the front is red, and all behind it is pale: so one sees where it goes.
 */
export const RED = "#e4321c";
export const DEEP = "#8c1a12";
export const CORE = "#3a0f14";
export const PALE = "#fff0dc";
export const EMBER = "#ffc58c";

const line = `stroke="${PALE}" stroke-linejoin="round"`;

/** Something that flies to the right, with the light that it draws behind it. */
export const flying = (head: string, length: number, width: number): string =>
  `${glow(0, 0, 42, 34, "#ff4a22", 0.8)}<path d="M${-length} 0L0 ${-width}V${width}Z" fill="${EMBER}" opacity=".7"/>` +
  `<path d="M${-length * 0.8} 0L0 ${-width * 0.6}V${width * 0.6}Z" fill="${PALE}"/>${head}`;

export const part = (d: string, fill = RED, width = 3.4): string =>
  `<path d="${d}" fill="${fill}" stroke-width="${width}" ${line}/>`;

export const dark = (d: string, alpha = 1): string => `<path d="${d}" fill="${CORE}" opacity="${alpha}"/>`;

export const ball = (radius: number, core = radius * 0.54): string =>
  `<circle r="${radius}" fill="${RED}" stroke-width="3.4" ${line}/><circle r="${core}" fill="${CORE}"/>`;
