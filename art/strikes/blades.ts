import { glow } from "../hand/strokes";

/** Colours of something that the hero strikes with: its middle, its edge, and the light around it. */
export interface Gleam {
  core: string;
  edge: string;
  line: string;
  light: string;
}

export const ICE: Gleam = { core: "#f4fdff", edge: "#6cc0e6", line: "#1f4f72", light: "#9fe4ff" };
export const GOLD: Gleam = { core: "#fffbe6", edge: "#f2b84a", line: "#8a5f1f", light: "#ffdf7a" };

const round = (value: number): number => Math.round(value * 10) / 10;

/** A sword of 108 units, pointing up, its middle on the origin. */
export const sword = ({ core, edge, line }: Gleam): string =>
  [
    `<path d="M-7 34V-34L0 -52L7 -34V34Z" fill="#fff" stroke="#fff" stroke-width="13" stroke-linejoin="round" opacity=".85"/>`,
    `<path d="M-7 30V-34L0 -52L7 -34V30Z" fill="${core}" stroke="${line}" stroke-width="4.5" stroke-linejoin="round"/>`,
    `<path d="M0 28V-40" stroke="${edge}" stroke-width="3"/>`,
    `<path d="M-17 28H17V38H-17Z" fill="#f3d27a" stroke="${line}" stroke-width="4.5" stroke-linejoin="round"/>`,
    `<path d="M-4 38H4V56H-4Z" fill="#c8392a" stroke="${line}" stroke-width="4"/>`,
  ].join("");

/**
 * The light that a slanted blade leaves on its way clockwise round the origin: it begins along the blade, `slant`
 * degrees before the middle at the outer edge and as much behind it at the inner one, and gets thinner backwards.
 */
export function wake(radius: number, width: number, slant: number, length: number, { light }: Gleam): string {
  const pieces = 16;
  const point = (share: number, side: number): string => {
    const angle = ((side * slant * (1 - share) - length * share) * Math.PI) / 180;
    const distance = radius + (side * width * (1 - share) ** 0.7) / 2 + width * 0.12 * share;
    return `${round(Math.cos(angle) * distance)} ${round(Math.sin(angle) * distance)}`;
  };
  let svg = "";
  for (let i = 0; i < pieces; i++) {
    const [near, far] = [i / pieces, (i + 1.04) / pieces];
    const piece = `M${point(near, -1)}L${point(near, 1)}L${point(far, 1)}L${point(far, -1)}Z`;
    svg += `<path d="${piece}" fill="${light}" opacity="${round((1 - near) ** 1.5 * 50) / 100}"/>`;
  }
  const rim = (thickness: number): string => {
    const line = (lift: number): string[] =>
      Array.from({ length: 15 }, (_, i) => point(i / 14, 1 + (lift * thickness * (1 - i / 14)) / width));
    return `M${[...line(1), ...line(-1).reverse()].join("L")}Z`;
  };
  return `${svg}<path d="${rim(8)}" fill="#fff" opacity=".8"/>`;
}

/** A sword of the ring: between the two radii, pointing forwards and outwards, with its light behind it. */
export function ringSword(gleam: Gleam, inner: number, outer: number): string {
  const middle = (inner + outer) / 2;
  const size = ((outer - inner) * Math.SQRT2) / 108;
  return [
    wake(middle, (outer - inner) * 0.8, 15, 46, gleam),
    glow(middle, 0, 80, 80, gleam.light, 0.4),
    `<g transform="translate(${middle} 0) rotate(135) scale(${round(size * 0.84)} ${round(size)})">${sword(gleam)}</g>`,
  ].join("");
}

/** A sword of 240 units, pointing up, its middle on the origin. */
export const giantSword = (): string =>
  [
    `<g transform="translate(0 14)"><path d="M-17 46V-92L0 -134L17 -92V46Z" fill="#fff" stroke="#fffbe0" stroke-width="17" stroke-linejoin="round" opacity=".9"/>`,
    `<path d="M-17 44V-92L0 -134L17 -92V44Z" fill="#fff6cf" stroke="#a0671f" stroke-width="4" stroke-linejoin="round"/>`,
    `<path d="M0 40V-122L17 -92V44Z" fill="#ffd77a" opacity=".8"/><path d="M0 38V-112" stroke="#fff" stroke-width="5"/>`,
    `<path d="M-42 40Q0 54 42 40L36 60Q0 68 -36 60Z" fill="#f2b84a" stroke="#a0671f" stroke-width="4" stroke-linejoin="round"/>`,
    `<path d="M-7 63H7V92H-7Z" fill="#c8392a" stroke="#a0671f" stroke-width="4"/><circle cy="97" r="8" fill="#f2b84a" stroke="#a0671f" stroke-width="4"/></g>`,
  ].join("");

/** Light that is drawn out behind something which flies to the right from the origin. */
export const streakBehind = (length: number, half: number, color: string): string =>
  [
    `<path d="M${-length} 0Q${-length * 0.4} ${-half * 0.9} 0 ${-half}V${half}Q${-length * 0.4} ${half * 0.9} ${-length} 0Z" fill="${color}" opacity=".5"/>`,
    `<path d="M${-length * 0.8} 0Q${-length * 0.3} ${-half * 0.5} 0 ${-half * 0.55}V${half * 0.55}Q${-length * 0.3} ${half * 0.5} ${-length * 0.8} 0Z" fill="#fff" opacity=".85"/>`,
  ].join("");
