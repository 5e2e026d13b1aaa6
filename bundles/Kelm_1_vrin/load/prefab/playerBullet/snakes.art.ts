import type { Art } from "../../../../../art/hand/picture";
import { drawn } from "../../../../../art/icons/motifs";
import { centred } from "../../../../../art/strikes/picture";

const SCALES = "#7ac04a";

/** Looks to the right; the neck is the origin. */
const head = drawn(
  (f) =>
    f
      .l("M44 0H62M62 0L72 -6M62 0L72 6", 5, "#d8412c")
      .p("M-14 -12C4 -24 34 -20 48 -6V6C34 20 4 24 -14 12Z", SCALES, { k: 5 })
      .f(f.e(24, -9, 5), "#fff6b0")
      .f(f.e(24, 9, 5), "#fff6b0")
      .f(f.e(25, -9, 2, 4), "#2a2320")
      .f(f.e(25, 9, 2, 4), "#2a2320"),
  { out: 4, rim: 3, rimColor: "#fffdf0" },
);

const rings = Array.from({ length: 9 }, (_, i) => `<path d="M6 ${i * 34}L20 ${i * 34 + 14}L34 ${i * 34}" />`).join("");

const snakes: Art = {
  atlas: "snakes",
  pictures: {
    snake_head: centred(head, 160, 70),
    snake_body: {
      svg: `<path d="M0 0H40V300H0Z" fill="#2a2320"/><path d="M5 0H35V300H5Z" fill="${SCALES}"/><g fill="none" stroke="#3f7a2a" stroke-width="6">${rings}</g>`,
      width: 40,
      height: 300,
      density: 0.5,
    },
  },
};

export default snakes;
