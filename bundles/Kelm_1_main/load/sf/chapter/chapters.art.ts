import type { Picture } from "../../../../../art/hand/picture";
import { chapters, moonGate, SIDE } from "../../../../../art/scenery/chapters";

/** Diameter of the window through which a chapter is seen. */
const WINDOW = 480;
const WALL = 32;

const picture = (svg: string, i: number): [string, Picture] => [
  `icon/icon_map${i + 1}`,
  {
    width: WINDOW,
    height: WINDOW,
    // Each alone, since the menu shows one or two of them at a time.
    atlas: `chapter-${i + 1}`,
    density: 1.2,
    svg: `<clipPath id="window"><circle cx="${WINDOW / 2}" cy="${WINDOW / 2}" r="${WINDOW / 2 - 1}"/></clipPath><g clip-path="url(#window)"><g transform="scale(${WINDOW / SIDE})">${svg}</g></g>`,
  },
];

const gate = WINDOW + WALL * 2;

export default {
  pictures: {
    ...Object.fromEntries(chapters.map(picture)),
    gate: {
      width: gate,
      height: gate,
      left: -gate / 2,
      top: -gate / 2,
      atlas: "chapter-gate",
      svg: moonGate(WINDOW / 2),
    },
  },
};
