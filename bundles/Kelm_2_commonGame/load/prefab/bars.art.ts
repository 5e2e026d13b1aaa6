import { written } from "../../../../art/hand/brush";
import type { Art, Picture } from "../../../../art/hand/picture";
import { C } from "../../../../art/hand/tokens";
import { inArena } from "../../parts/arenaArt";

const LINE = 3.5;

const rect = (width: number, height: number, fill: string, extra = ""): string =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}" ${extra}/>`;

/** The dark bed of a bar, what lies in it, and what was just lost. */
function bar(
  name: string,
  width: number,
  height: number,
  color: string,
  { rim = C.ink as string, lost = "#fff0c9" } = {},
): [string, Picture][] {
  const gloss = `<rect x="${-width / 2 + height / 2}" y="${-height * 0.34}" width="${width - height}" height="${height * 0.24}" rx="${height * 0.12}" fill="#fff" opacity=".38"/>`;
  return [
    [
      `${name}_bed`,
      inArena(width + 12, height + 12, rect(width + 2 * LINE, height + 2 * LINE, rim) + rect(width, height, "#2c2530")),
    ],
    [`${name}_fill`, inArena(width, height, rect(width, height, color) + gloss)],
    [`${name}_lost`, inArena(width, height, rect(width, height, lost))],
  ];
}

/** Tells from afar who has a bar: 精 for elites, 首 for leaders. */
const seal = (character: string, fill: string, size: number): Picture =>
  inArena(
    size * 2,
    size * 2,
    `<path d="M${-size * 0.7} ${-size * 0.3}L0 ${-size * 0.9}L${size * 0.7} ${-size * 0.3}V${size * 0.4}L0 ${size}L${-size * 0.7} ${size * 0.4}Z" fill="${fill}" stroke="${C.ink}" stroke-width="4" stroke-linejoin="round"/>` +
      written(character, 0, 1, size * 1.05, "#fff3dc", { line: 2.4, lineColor: "#6e1c14" }),
  );

const bars: Art = {
  atlas: "battle",
  pictures: Object.fromEntries([
    ...bar("hero", 84, 11, "#4fc08d"),
    // the hero's own, when little is left: while blow follows blow, what he lost stays, and must not look like health
    ...bar("low", 84, 11, "#ff5a3c", { rim: "#d8260f", lost: "#6b3a36" }),
    ...bar("elite", 118, 12, "#e8452c"),
    ...bar("boss", 210, 15, "#e8452c"),
    ...bar("shield", 118, 9, "#63b8ee"),
    ["elite_seal", seal("精", C.gold, 18)],
    ["boss_seal", seal("首", C.warning, 23)],
  ]),
};

export default bars;
