import { Fig } from "../../../../art/hand/fig";
import type { Art, Picture } from "../../../../art/hand/picture";
import { C } from "../../../../art/hand/tokens";
import { inArena } from "../../parts/arenaArt";

const HEIGHT = 12;
/** Of ink, on each side. */
const RIM = 4;

const pill = (width: number, height: number, fill: string): string =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`;

/** A bar's bed, what fills it, and what was just lost. */
function bar(name: string, width: number): Record<string, Picture> {
  const gloss = `<rect x="${6 - width / 2}" y="-3.5" width="${width - 12}" height="3" rx="1.5" fill="#fff" opacity=".4"/>`;
  const bed = pill(width + 2 * RIM, HEIGHT + 2 * RIM, C.ink) + pill(width, HEIGHT, "#3a2f36");
  return {
    [`${name}_bed`]: inArena(width + 2 * RIM, HEIGHT + 2 * RIM, bed),
    [`${name}_red`]: inArena(width, HEIGHT, pill(width, HEIGHT, "#e8452c") + gloss),
    [`${name}_pale`]: inArena(width, HEIGHT, pill(width, HEIGHT, "#fff0c9")),
  };
}

/** The badge beside it tells leaders from bosses. */
const badge = (fill: string, line: string): Picture =>
  inArena(
    36,
    40,
    new Fig()
      .p("M-13 -12L0 -17L13 -12V8L0 17L-13 8Z", fill, { k: 3 })
      .l("M-9 -9L0 -12.5L9 -9V5.5L0 11.5L-9 5.5Z", 1.6, line)
      .svg({ out: 3 }),
  );

const bars: Art = {
  pictures: {
    ...bar("hp", 92),
    ...bar("bossHp", 190),
    elite: badge("#a8642a", C.goldLight),
    boss: badge("#c23b2c", C.goldLight),
  },
};

export default bars;
