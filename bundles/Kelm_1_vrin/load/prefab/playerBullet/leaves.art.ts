import { Chance } from "../../../../../art/hand/chance";
import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { dark } from "../../../../../art/hand/tokens";
import { burst } from "../../../../../art/strikes/bursts";
import { centred } from "../../../../../art/strikes/picture";

const GREEN = "#59b36a";
const DEEP = "#2f7d4c";

function leaf(): string {
  const f = new Fig();
  f.p("M-46 4Q-20 -34 34 -14Q48 -8 58 0Q34 30 -8 24Q-32 20 -46 4Z", GREEN, { s: DEEP, k: 6 });
  f.l("M-58 10Q-20 -2 44 -1M-14 2L4 -12M4 1L22 -9M-8 4L10 16M12 2L28 12", 2.6, "#25603c", 0.85);
  return `<g transform="scale(1.05)">${f.svg({ out: 3.5, rim: 4, rimColor: "#f4ffd8" })}</g>`;
}

/** Where a leaf will come down; there are many of them, so they are faint. */
const mark = [
  `<ellipse rx="40" ry="22" fill="#f4ffd8" opacity=".22"/>`,
  `<ellipse rx="40" ry="22" fill="none" stroke="#3f9a5a" stroke-width="4" opacity=".45"/>`,
].join("");

/** Loose petals in a whirl, each as sharp as a blade; many whirls side by side look like one stream of them. */
function whirl(radius: number, colors: readonly string[], seed: number, count: number): string {
  const chance = new Chance(seed);
  const petals = Array.from({ length: count }, (_, i) => {
    const far = radius * chance.between(0.42, 1);
    const angle = Math.round((i / count) * 360 + chance.between(-14, 14));
    const size = (radius / 130) * chance.between(0.7, 1.25);
    const color = colors[i % colors.length] as string;
    const place = `rotate(${angle}) translate(${far.toFixed(0)} 0) rotate(${Math.round(chance.between(50, 80))}) scale(${size.toFixed(2)})`;
    return `<g transform="${place}"><path d="M-34 4Q-14 -22 30 -14Q20 12 -8 16Q-24 14 -34 4Z" fill="${dark(color, 0.3)}" stroke="#fffaf2" stroke-width="8" stroke-linejoin="round"/><path d="M-34 4Q-14 -22 30 -14Q14 2 -34 4Z" fill="${color}"/></g>`;
  });
  return petals.join("");
}

/** Leaves that become blossoms. */
const leaves: Art = {
  atlas: "leaves",
  pictures: {
    leaf: centred(leaf(), 140, 74),
    mark: centred(mark, 90, 54),
    ribbon_leaf: {
      svg: `<path d="M0 0H32V128H0Z" fill="#d6f7b8" opacity=".85"/>`,
      width: 32,
      height: 128,
      density: 0.5,
    },
    blossom: centred(
      glow(0, 0, 150, 150, "#ffe3ea", 0.6) +
        whirl(150, ["#ff9fb8", "#ffc4d2", "#7fd07c", "#ff9fb8"], 4, 8) +
        burst(52, "#ff8fae", 3),
      390,
    ),
    petals: centred(whirl(140, ["#ffc4d2", "#ff9fb8"], 7, 5), 340),
  },
};

export default leaves;
