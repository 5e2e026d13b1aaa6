import { Chance } from "../hand/chance";
import { dark, light } from "../hand/tokens";

// Small things that lie about on the ground, without a line of ink: nobody should look at them. Sizes are pixels at 720 × 1280.

const round = (value: number): number => Math.round(value * 10) / 10;

/** A sweep of a broad brush that runs dry. */
export function sweep(seed: number, length: number, width: number, color: string): string {
  const chance = new Chance(seed);
  const bend = length * chance.between(-0.1, 0.14);
  const count = Math.round(width / 2.6);
  const hairs = Array.from({ length: count }, (_, i) => {
    const across = ((i + 0.5) / count - 0.5) * width;
    const from = -length * chance.between(0.34, 0.5);
    const to = length * chance.between(0.18, 0.5);
    const d = `M${round(from)} ${round(across)}Q0 ${round(across - bend)} ${round(to)} ${round(across + chance.between(-2, 2))}`;
    return `<path d="${d}" stroke-width="${round(chance.between(1.6, 4.6))}" opacity="${round(chance.between(0.1, 0.55))}"/>`;
  });
  const turn = round(chance.between(-14, 8));
  return `<g transform="rotate(${turn})" fill="none" stroke="${color}" stroke-linecap="round">${hairs.join("")}</g>`;
}

/** Blades of grass that grow from one root. */
export function tuft(seed: number, height: number, color: string, blades = 5): string {
  const chance = new Chance(seed);
  return Array.from({ length: blades }, (_, i) => {
    const lean = (i / (blades - 1) - 0.5) * 2;
    const root = lean * height * 0.34;
    const tip = [
      root + lean * height * chance.between(0.4, 0.9),
      -height * chance.between(0.7, 1.05) + Math.abs(lean) * height * 0.4,
    ];
    const [x, y] = tip as [number, number];
    const d = `M${round(root - 1.7)} 0Q${round(root + lean * 2 - 1)} ${round(y * 0.6)} ${round(x)} ${round(y)}Q${round(root + lean * 2 + 2.4)} ${round(y * 0.5)} ${round(root + 1.7)} 0Z`;
    return `<path d="${d}" fill="${chance.next() < 0.4 ? light(color, 0.16) : color}"/>`;
  }).join("");
}

export function pebbles(seed: number, color: string, count = 3): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y, size] = [i * 11 - count * 5, chance.between(-5, 5), chance.between(3, 7)];
    return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(size)})"><ellipse cy=".25" rx="1.1" ry=".7" fill="${dark(color, 0.34)}" opacity=".5"/><path d="M-1 .1Q-.9 -.7 0 -.7Q1 -.6 1 .1Q.7 .5 -.1 .5Q-.9 .5 -1 .1Z" fill="${color}"/><path d="M-.6 -.2Q-.2 -.6 .5 -.4" stroke="${light(color, 0.5)}" stroke-width=".22" fill="none" stroke-linecap="round"/></g>`;
  }).join("");
}

/** Leaves or petals that the wind has laid down. */
export function leaves(seed: number, colors: readonly string[], count = 3, size = 1, shape = LEAF): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, () => {
    const place = `translate(${round(chance.between(-26, 26))} ${round(chance.between(-14, 14))}) rotate(${Math.round(chance.next() * 360)}) scale(${round(size * chance.between(0.8, 1.25))} ${round(size * 0.8)})`;
    return `<path transform="${place}" d="${shape}" fill="${chance.pick(colors)}"/>`;
  }).join("");
}
export const LEAF = "M-9 0Q-2 -5 9 -1Q0 5 -9 0Z";
export const PETAL = "M0 -5Q7 -4 5 2Q0 5 -5 2Q-6 -4 0 -5Z";

export function flowers(seed: number, color: string, count = 3): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, (_, i) => {
    const petals = Array.from(
      { length: 5 },
      (_, k) => `<ellipse cy="-3.2" rx="2.1" ry="3" transform="rotate(${k * 72})"/>`,
    );
    return `<g transform="translate(${round(i * 14 - count * 6)} ${round(chance.between(-8, 8))}) scale(1 .8)"><g fill="${color}">${petals.join("")}</g><circle r="1.6" fill="#e3b04e"/></g>`;
  }).join("");
}
