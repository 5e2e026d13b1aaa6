import { Chance } from "../hand/chance";
import { glow } from "../hand/strokes";

const round = (value: number): number => Math.round(value * 10) / 10;

/** Jagged light around the origin, white in the middle: something was hit. */
export function burst(radius: number, color: string, seed = 1, points = 11, flat = 1): string {
  const chance = new Chance(seed + 7);
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i / points) * Math.PI;
    const distance = i % 2 ? radius * 0.34 : radius * chance.between(0.7, 1.15);
    return `${round(Math.cos(angle) * distance)} ${round(Math.sin(angle) * distance * flat)}`;
  });
  const star = `M${corners.join("L")}Z`;
  return [
    glow(0, 0, radius * 1.6, radius * 1.6 * flat, color, 0.5),
    `<path d="${star}" fill="${color}" stroke="${color}" stroke-width="${round(radius * 0.1)}" stroke-linejoin="round" opacity=".9"/>`,
    `<path d="${star}" fill="#fff" transform="scale(.64)"/>`,
  ].join("");
}

/** A wave of light that runs along the ground. */
export function wave(radius: number, width: number, color: string, flat = 0.5): string {
  const ring = (stroke: string, share: number, opacity = 1): string =>
    `<ellipse rx="${radius}" ry="${round(radius * flat)}" fill="none" stroke="${stroke}" stroke-width="${round(width * share)}" opacity="${opacity}"/>`;
  return ring(color, 2.4, 0.3) + ring(color, 1) + ring("#fff", 0.45);
}

/** Ink that has been thrown on the ground: something burnt there, or somebody fell. */
export function blot(radius: number, color: string, seed = 1, flat = 0.7): string {
  const chance = new Chance(seed);
  const point = (angle: number, distance: number): string =>
    `${round(Math.cos(angle) * distance)} ${round(Math.sin(angle) * distance * flat)}`;
  const corners = 13;
  let edge = `M${point(0, radius * 0.65)}`;
  for (let i = 1; i <= corners; i++) {
    const angle = (i / corners) * Math.PI * 2;
    const end = i === corners ? radius * 0.65 : radius * chance.between(0.5, 0.8);
    edge += `Q${point(angle - 0.24, radius * chance.between(0.62, 1))} ${point(angle, end)}`;
  }
  let drops = "";
  for (let i = 0; i < 11; i++) {
    const angle = chance.between(0, 6.28);
    const [x, y] = point(angle, radius * chance.between(0.9, 1.6)).split(" ");
    const size = chance.between(0.03, 0.13) * radius;
    drops += `<ellipse cx="${x}" cy="${y}" rx="${round(size * 1.5)}" ry="${round(size)}"/>`;
  }
  return `<g fill="${color}"><path d="${edge}Z"/>${drops}</g>`;
}
