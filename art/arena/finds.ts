import { Chance } from "../hand/chance";
import { Fig } from "../hand/fig";
import { glow } from "../hand/strokes";
import { dark, light } from "../hand/tokens";
import { drawn } from "./landmarks";

// What lies on the ground of one chapter alone. All of it is low, since whoever fights there is drawn over it.

const round = (value: number): number => Math.round(value * 10) / 10;

const shadow = (rx: number, x = 3): string =>
  `<ellipse cx="${x}" cy="2" rx="${rx}" ry="${round(rx * 0.3)}" fill="#2b2230" opacity=".22"/>`;

/** They have grown together, and shine. */
export function crystals(seed: number, color: string): string {
  const chance = new Chance(seed);
  const fig = new Fig();
  for (const lean of [-26, 30, -6]) {
    const [height, half] = [chance.between(26, 44) - Math.abs(lean) * 0.3, chance.between(6, 9)];
    fig.at(lean * 0.6, 0, lean, (f) =>
      f
        .p(`M${-half} 2L${-half} ${-height * 0.7}L0 ${-height}L${half} ${-height * 0.66}L${half} 2Z`, color, { k: 4 })
        .f(`M${-half * 0.5} 0V${-height * 0.66}L0 ${-height * 0.86}V0Z`, light(color, 0.6), 0.8),
    );
  }
  return glow(0, -8, 60, 34, color, 0.6) + shadow(30) + drawn(fig, dark(color, 0.55));
}

/** Yellow paper with red signs that keeps the dead where they are, as long as it sticks. */
export function talismans(seed: number): string {
  const chance = new Chance(seed);
  return Array.from({ length: 3 }, (_, i) => {
    const place = `translate(${i * 34 - 34} ${round(chance.between(-14, 14))}) rotate(${Math.round(chance.between(-70, 70))}) skewX(-12)`;
    return `<g transform="${place}"><path d="M-6 -13H8V15H-6Z" fill="#4a5a5c" opacity=".35"/><path d="M-8 -15H6V13H-8Z" fill="#f0cf5e"/><path d="M-1 -12V10M-5 -8H3M-5 -2Q-1 -6 3 -2M-4 5H2" fill="none" stroke="#b8402f" stroke-width="1.8"/></g>`;
  }).join("");
}

/** A blade that nobody has pulled out of the ground. */
export function stuckBlade(lean: number, hilt: string): string {
  const fig = new Fig().at(0, 0, lean, (f) =>
    f
      .p("M-5 2L-5 -44H5L5 2Z", "#cfd6d8", { k: 3 })
      .p("M-13 -49H13V-43H-13Z", "#d9ae52", { k: 1.5 })
      .p("M-3.4 -49V-68H3.4V-49Z", hilt, { k: 1.5 })
      .p("M-5 -68H5V-74H-5Z", "#d9ae52", { k: 1 })
      .l(`M3 -70Q${14 + lean * 0.2} -66 12 -50`, 3, hilt),
  );
  return shadow(20, 8) + drawn(fig) + `<path d="M-16 3Q-8 -6 0 -3Q10 -7 17 3Q0 8 -16 3Z" fill="#a98a80"/>`;
}

/** Coins, a shoe of gold and a pearl. */
export function treasure(seed: number): string {
  const chance = new Chance(seed);
  const fig = new Fig();
  for (let i = 0; i < 9; i++) {
    const [x, y] = [chance.between(-40, 40), chance.between(-10, 10)];
    fig
      .p(fig.e(round(x), round(y), 9, 5.4), "#e8bb4c", { k: 2 })
      .f(`M${round(x - 2)} ${round(y - 1.6)}h4v3.2h-4Z`, "#9a6c24");
  }
  fig
    .p("M-26 -8Q-22 8 0 8Q22 8 26 -8Q14 -4 10 -9Q0 -18 -10 -9Q-14 -4 -26 -8Z", "#f4cf62", { k: 5 })
    .p(fig.e(34, -8, 7), "#f3efe4", { k: 3 });
  return shadow(50) + drawn(fig, "#7a5424");
}

/** Ink that has dropped from the brush. */
export function blot(seed: number, color: string): string {
  const chance = new Chance(seed);
  const drops = Array.from({ length: 13 }, () => {
    const [angle, far] = [chance.next() * 6.3, chance.between(36, 92)];
    const size = chance.between(1.5, 7) * (1.3 - far / 120);
    return `<ellipse cx="${round(Math.cos(angle) * far)}" cy="${round(Math.sin(angle) * far * 0.5)}" rx="${round(size * 1.3)}" ry="${round(size * 0.8)}"/>`;
  });
  const edge = Array.from({ length: 9 }, (_, i) => {
    const at = (share: number, reach: number): string => {
      const angle = ((i + share) / 9) * 6.283;
      return `${round(Math.cos(angle) * reach)} ${round(Math.sin(angle) * reach * 0.5)}`;
    };
    return `${i ? "" : `M${at(0, 34)}`}Q${at(0.5, chance.between(30, 66))} ${at(1, 34)}`;
  });
  return `<g fill="${color}">${drops.join("")}<path d="${edge.join("")}Z" opacity=".8"/><path d="${edge.join("")}Z" transform="scale(.7)" opacity=".6"/></g>`;
}

/** Lines that the wind has drawn into the sand. */
export const sandWaves = (color: string): string =>
  [0, 1, 2, 3]
    .map((i) => {
      const [x, y] = [i * 12 - 20, i * 15 - 22];
      const d = `M${x - 100} ${y}q26 -9 52 0t52 0t52 0t40 -2`;
      return `<path d="${d}" fill="none" stroke="${color}" stroke-width="${5 - i * 0.7}" stroke-linecap="round" opacity=".6"/><path d="${d}" transform="translate(0 4)" fill="none" stroke="#fff3c8" stroke-width="2.4" stroke-linecap="round" opacity=".6"/>`;
    })
    .join("");

/** An ox that did not find the well. */
export const oxSkull = (): string =>
  shadow(34) +
  drawn(
    new Fig()
      .p("M-20 -26Q-50 -24 -52 -48Q-40 -34 -18 -38ZM20 -26Q50 -24 52 -48Q40 -34 18 -38Z", "#d9cba6", { k: 3 })
      .p("M-20 -40Q0 -50 20 -40Q24 -24 14 -14L11 2Q0 8 -11 2L-14 -14Q-24 -24 -20 -40Z", "#f0e7cf", { k: 6 })
      .f("M-14 -28Q-8 -32 -5 -25Q-8 -18 -13 -21ZM14 -28Q8 -32 5 -25Q8 -18 13 -21Z", "#6e5644")
      .f("M-5 -2L-3 -9L-1 -2ZM5 -2L3 -9L1 -2Z", "#6e5644"),
    "#6e5644",
  );

/** A paper lantern that a little flame lifts into the sky. */
export const skyLantern = (): string =>
  glow(0, 0, 62, 62, "#ffb45a", 0.65) +
  drawn(
    new Fig()
      .p("M-19 16Q-28 -16 -14 -27Q0 -33 14 -27Q28 -16 19 16Q0 22 -19 16Z", "#ffb765", { k: 6, s: "#f08242" })
      .f("M-11 14Q-12 -2 0 -6Q12 -2 11 14Q0 18 -11 14Z", "#fff0b8", 0.9),
    "#a04a2c",
  );

/** A cloud as it is embroidered on robes. */
export const luckyCloud = (color: string, line: string): string =>
  `<g stroke="${line}" stroke-width="3" stroke-linejoin="round" stroke-linecap="round"><path d="M-118 24Q-134 2 -108 -4Q-108 -30 -80 -28Q-66 -54 -34 -44Q-12 -68 18 -46Q50 -54 58 -26Q88 -30 92 -6Q124 -2 116 24Z" fill="${color}"/><path d="M-84 8Q-70 -14 -52 2Q-46 16 -62 14M-10 4Q6 -26 32 -6Q40 14 20 14Q10 10 16 2M62 12Q74 -4 86 8" fill="none" opacity=".7"/></g>`;
