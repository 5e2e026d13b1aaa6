import { Chance } from "../../../../../art/hand/chance";
import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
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

/** Petals on a ring, sharp enough to cut. */
function blossom(radius: number, colors: readonly string[], seed: number): string {
  const chance = new Chance(seed);
  const petals = Array.from({ length: 12 }, (_, i) => {
    const size = (radius / 60) * chance.between(0.62, 1);
    const color = colors[i % colors.length];
    return `<g transform="rotate(${i * 30}) translate(${radius * 0.72} 0) scale(${size.toFixed(2)})"><path d="M-30 0Q0 -20 34 0Q0 20 -30 0Z" fill="${color}" stroke="#f9ffe8" stroke-width="5"/></g>`;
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
      glow(0, 0, 190, 190, "#e9ffb8", 0.8) +
        blossom(130, ["#6cc66f", "#6cc66f", "#f39ab5"], 4) +
        burst(70, "#a9e86a", 3),
      390,
    ),
    petals: centred(blossom(130, ["#8ad88a", "#f7b3c8"], 7), 340),
  },
};

export default leaves;
