import { borrowed } from "../../../../art/hand/borrowed";
import { Fig } from "../../../../art/hand/fig";
import type { Art, Picture } from "../../../../art/hand/picture";
import { at, glow, streak } from "../../../../art/hand/strokes";
import { C } from "../../../../art/hand/tokens";
import { templeBell } from "../../../../art/icons/motifs";

/** Tenths of the way to the next level. */
const exp = (from: string, to: string): Picture => {
  const [width, height] = [620, 20];
  const ticks = Array.from({ length: 9 }, (_, i) => `M${((i + 1) * width) / 10} 1v18`).join("");
  return {
    width,
    height,
    density: 1,
    atlas: "hud",
    svg: `<linearGradient id="e" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="${width}" height="${height}" rx="9" fill="url(#e)"/><rect x="6" y="3" width="${width - 12}" height="5" rx="2.5" fill="#fff" opacity=".4"/>${streak(ticks, C.ink, 2, 0.35)}`,
  };
};

/** The health of a boss, and what he has just lost. */
const vigour = (fill: string): Picture => ({
  width: 344,
  height: 16,
  density: 1,
  atlas: "hud",
  svg: `<rect width="344" height="16" rx="8" fill="${fill}"/><rect x="5" y="2.5" width="334" height="4" rx="2" fill="#fff" opacity=".35"/>`,
});

/** Keeps the figures at the upper edge readable over any ground. */
const shade: Picture = {
  width: 16,
  height: 180,
  density: 0.5,
  atlas: "hud",
  edges: [4, 0, 4, 0],
  svg: `<linearGradient id="s" x2="0" y2="1"><stop stop-color="#1d1722" stop-opacity=".72"/><stop offset="1" stop-color="#1d1722" stop-opacity="0"/></linearGradient><rect width="16" height="180" fill="url(#s)"/>`,
};

const icon = (svg: string): Picture => ({ width: 112, height: 112, left: -56, top: -56, atlas: "hud", svg });

const bell = templeBell(new Fig().p("M-10 -56Q0 -70 10 -56L7 -42H-7Z", C.gold, { k: 2 }), C.goldLight, "#c18a2c");

/** The path on which a finger shows how to walk: an eight that lies down. */
const eight = "M0 0C0 -133 200 -133 200 0S0 133 0 0C0 -133 -200 -133 -200 0S0 133 0 0Z";

/** What the battle's own display is made of, besides the common kit. */
const display: Art = {
  pictures: {
    exp: exp("#fbe3a0", "#c99a3b"),
    exp_full: exp("#fffbe8", "#ffd65c"),
    boss_health: vigour("#e8452c"),
    boss_lost: vigour("#ffe0a0"),
    shade,
    magnet: icon(borrowed("magnet", 96)),
    bell: icon(at(0, 4, 0.88, bell.svg({ out: 5 }))),
    path: {
      width: 440,
      height: 240,
      left: -220,
      top: -120,
      density: 0.75,
      atlas: "hud",
      svg: streak(eight, C.ink, 22, 0.35) + streak(eight, "#fff8e6", 12, 0.75),
    },
    tip_arrow: {
      width: 40,
      height: 30,
      atlas: "hud",
      svg: `<path d="M4 -4V2L20 24L36 2V-4Z" fill="#2a2230" stroke="${C.gold}" stroke-width="3" stroke-linejoin="round"/>`,
    },
    moon: {
      width: 360,
      height: 360,
      left: -180,
      top: -180,
      density: 0.6,
      atlas: "hud",
      svg:
        glow(0, 0, 178, 178, "#ffe9b0", 0.8, 0.7) +
        `<circle r="150" fill="#ffeec0"/><circle cx="-8" cy="-8" r="137" fill="#fff8e0"/><g fill="#ffeec0"><circle cx="62" cy="-70" r="17"/><circle cx="92" cy="-30" r="9"/><circle cx="-84" cy="-60" r="12"/></g>`,
    },
  },
};

export default display;
