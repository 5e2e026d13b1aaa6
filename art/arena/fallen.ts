import { Chance } from "../hand/chance";
import { Fig } from "../hand/fig";
import { eightSigns } from "../hand/strokes";
import { dark, light, mix } from "../hand/tokens";

// What lies flat on the ground and is walked over: in the ground's own colours, with hardly a line.

const round = (value: number): number => Math.round(value * 10) / 10;

const flat = (fig: Fig, ink: string, alpha = 0.9): string =>
  `<g opacity="${alpha}">${fig.svg({ out: 1.6, ink, inner: 1.4 })}</g>`;

/** Flat stones that somebody once laid as a path. */
export function steppingStones(seed: number, color: string, count = 5): string {
  const chance = new Chance(seed);
  const fig = new Fig();
  for (let i = 0; i < count; i++) {
    const [x, y] = [(i - (count - 1) / 2) * 58, chance.between(-14, 14) + (i - 2) * 9];
    const [w, h] = [chance.between(19, 26), chance.between(11, 15)];
    const p = (dx: number, dy: number): string => `${round(x + dx * w)} ${round(y + dy * h)}`;
    fig.p(
      `M${p(-1, 0.1)}Q${p(-0.9, -0.9)} ${p(-0.1, -1)}Q${p(0.9, -1)} ${p(1, -0.1)}Q${p(0.9, 0.9)} ${p(0, 1)}Q${p(-0.9, 1)} ${p(-1, 0.1)}Z`,
      color,
      { k: 3, w: 0 },
    );
  }
  return flat(fig, dark(color, 0.3));
}

export function log(bark: string): string {
  const fig = new Fig()
    .p("M-82 -4Q-80 -18 -64 -18L58 -10Q72 -8 70 6Q68 18 54 18L-68 12Q-82 10 -82 -4Z", bark, { k: 8 })
    .p("M-84 -4Q-84 -18 -74 -18Q-63 -17 -63 -3Q-64 12 -74 12Q-84 10 -84 -4Z", light(bark, 0.4), { k: 0 })
    .l("M-74 -12Q-68 -10 -69 -3Q-71 6 -75 6Q-79 2 -78 -4", 1.6, bark)
    .l("M-44 -8L-4 -5M10 2L44 5M-30 5L-8 6", 2, dark(bark, 0.3), 0.6)
    .f("M-30 -15Q-16 -22 -4 -13Q10 -16 18 -11Q2 0 -30 -15Z", "#8fae84", 0.9);
  return flat(fig, dark(bark, 0.4));
}

const BONE = "#e6dfcc";

/** A skull that has sunk into the ground on its side, and a long bone some way off. */
export function bones(soil: string): string {
  const bone = mix(BONE, soil, 0.25);
  const line = dark(soil, 0.36);
  const fig = new Fig()
    .at(-24, 0, -24, (f) =>
      f
        .p("M-18 4Q-22 -19 0 -20Q21 -19 18 3Q17 9 11 9V17H-7V10Q-16 11 -18 4Z", bone, { k: 4 })
        .f("M-7 1a4.6 5 0 1 0 9.2 0a4.6 5 0 1 0 -9.2 0ZM7 1a4 5 0 1 0 8 0a4 5 0 1 0 -8 0Z", line),
    )
    .at(38, 12, -14, (f) =>
      f.p(
        "M-24 -2.6L22 -2Q23 -7 28 -6Q32 -4 30 0Q33 4 28 6Q23 7 22 2L-24 2.6Q-26 7 -30 5Q-33 3 -31 0Q-33 -4 -30 -6Q-26 -7 -24 -2.6Z",
        bone,
        { k: 1 },
      ),
    );
  return flat(fig, line);
}

export function wheel(wood: string): string {
  const fig = new Fig()
    .p(
      "M-44 0Q-44 -26 0 -27Q44 -26 44 0Q44 26 0 27Q-44 26 -44 0ZM-34 0Q-34 19 0 20Q34 19 34 0Q34 -19 0 -20Q-34 -19 -34 0Z",
      wood,
      { k: 3 },
    )
    .l("M-36 -2L36 2M-20 -17L20 17M16 -18L-18 17", 4.4, wood)
    .p("M-9 0Q-9 -6 0 -6Q9 -6 9 0Q9 6 0 6Q-9 6 -9 0Z", light(wood, 0.2), { k: 1 });
  return flat(fig, dark(wood, 0.4));
}

export const planks = (wood: string): string =>
  flat(
    new Fig()
      .p("M-64 -12L40 -22L42 -10L-62 2Z", wood, { k: 3 })
      .p("M-46 10L62 2L60 14L-44 24Z", light(wood, 0.12), { k: 3 })
      .l("M-50 -7L20 -14M-30 15L40 9", 1.8, dark(wood, 0.3), 0.5),
    dark(wood, 0.4),
  );

/** Tiles of a roof that fell long ago. */
export function roofTiles(seed: number, color: string): string {
  const chance = new Chance(seed);
  const fig = new Fig();
  for (let i = 0; i < 6; i++) {
    fig.at(chance.between(-48, 48), chance.between(-20, 20), chance.between(-60, 60), (f) =>
      f.p("M-13 -7Q0 -14 13 -7L11 9Q0 3 -11 9Z", color, { k: 3, w: 1 }),
    );
  }
  return flat(fig, dark(color, 0.36));
}

/** What a camp fire leaves. */
export function ashes(stone: string): string {
  const ring = Array.from({ length: 9 }, (_, i) => {
    const angle = (i / 9) * Math.PI * 2 + 0.3;
    return `<ellipse cx="${round(Math.cos(angle) * 38)}" cy="${round(Math.sin(angle) * 21)}" rx="9" ry="6.4"/>`;
  }).join("");
  return [
    `<ellipse rx="50" ry="28" fill="#4a4240" opacity=".28"/><ellipse rx="30" ry="16" fill="#3a3434" opacity=".6"/>`,
    `<path d="M-20 5L16 -7M-14 -8L20 6" stroke="#5f4a40" stroke-width="6" stroke-linecap="round"/>`,
    `<g fill="${dark(stone, 0.4)}" transform="translate(0 2)">${ring}</g><g fill="${stone}">${ring}</g>`,
  ].join("");
}

/** The same while it burns. */
export function campFire(stone: string): string {
  const flame = (width: number, height: number, color: string): string =>
    `<path d="M${-width} 2Q${-width * 1.2} ${-height * 0.4} ${-width * 0.4} ${-height * 0.66}Q${-width * 0.3} ${-height * 0.4} ${-width * 0.1} ${-height * 0.46}Q${-width * 0.2} ${-height * 0.8} ${width * 0.2} ${-height}Q${width * 0.1} ${-height * 0.66} ${width * 0.6} ${-height * 0.5}Q${width * 1.2} ${-height * 0.2} ${width} 2Q0 ${height * 0.16} ${-width} 2Z" fill="${color}"/>`;
  return ashes(stone) + flame(22, 52, "#e8622e") + flame(15, 36, "#ff9f3c") + flame(8, 20, "#ffe28a");
}

/** The plate in the middle of a yard: yin and yang among eight signs, worn by many feet. */
export function taijiPlate(stone: string): string {
  const line = dark(stone, 0.32);
  return `<g transform="scale(1 .8)"><circle r="196" fill="${light(stone, 0.16)}" opacity=".7"/><g fill="none" stroke="${line}" stroke-width="5" opacity=".5"><circle r="194"/><circle r="128"/><circle r="88"/>${eightSigns(148, 11, 26)}</g><path d="M0 -88A88 88 0 0 1 0 88A44 44 0 0 1 0 0A44 44 0 0 0 0 -88Z" fill="${line}" opacity=".34"/><circle cy="-44" r="12" fill="${line}" opacity=".34"/><circle cy="44" r="12" fill="${light(stone, 0.3)}" opacity=".9"/><path d="M-196 -20L-120 -6L-84 -40L-20 -24M90 196L70 120L110 70" fill="none" stroke="${line}" stroke-width="4" opacity=".5"/></g>`;
}

/** Canes that somebody has cut and left. */
export function cutCanes(green: string): string {
  const fig = new Fig();
  for (const [y, turn, from] of [
    [-9, -7, -86],
    [7, 4, -70],
  ] as const) {
    fig.at(0, y, turn, (f) => {
      for (let i = 0; i < 4; i++)
        f.p(`M${from + i * 38} -5H${from + i * 38 + 36}V5H${from + i * 38}Z`, green, { k: 3, w: 1 });
    });
  }
  return flat(fig, dark(green, 0.34));
}

/** Steps in the snow. */
export function footprints(color: string): string {
  return Array.from({ length: 9 }, (_, i) => {
    const side = i % 2 ? 7 : -7;
    return `<ellipse cx="${(i - 4) * 24}" cy="${round(side + Math.sin(i / 2) * 9)}" rx="8.4" ry="4.6" fill="${color}" opacity=".6" transform="rotate(-6)"/>`;
  }).join("");
}

/** Paper that is burnt for the dead, blown about. */
export function paperMoney(seed: number): string {
  const chance = new Chance(seed);
  return Array.from({ length: 5 }, () => {
    const place = `translate(${round(chance.between(-48, 48))} ${round(chance.between(-20, 20))}) rotate(${Math.round(chance.between(-50, 50))}) skewX(-14)`;
    return `<g transform="${place}"><path d="M-9 -5H9V6H-9Z" fill="#8c7350" opacity=".35"/><path d="M-10 -7H8V4H-10Z" fill="#e6dabc"/><path d="M-5 -4H3V1H-5Z" fill="#cdb68c"/></g>`;
  }).join("");
}
