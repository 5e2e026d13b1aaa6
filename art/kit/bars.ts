import type { Picture } from "../hand/picture";
import { streak } from "../hand/strokes";
import { C } from "../hand/tokens";
import { notch, piece, rect, shape } from "./piece";

/** The dark bed of a bar, 4 px larger on all sides than what fills it. */
const bed = (height: number): Picture => {
  const outer = height + 8;
  const svg = rect(0, 0, outer + 12, outer, outer / 2, C.ink) + rect(4, 4, height + 12, height, height / 2, "#2c2530");
  return piece(outer + 12, outer, svg, [outer / 2 + 2, 0, outer / 2 + 2, 0]);
};

const filling = (height: number, fill: string): Picture => {
  const width = height + 12;
  const gloss = rect(height * 0.2, height * 0.14, width - height * 0.4, height * 0.26, height * 0.13, "#fff", 0.35);
  const side = height / 2 + 2;
  return piece(width, height, rect(0, 0, width, height, height / 2, fill) + gloss, [side, 0, side, 0]);
};

const FILLS: Record<string, string> = {
  gold: "url(#gold)",
  jade: "#4fc08d",
  red: "#e8452c",
  blue: "url(#blue)",
  /** What was just lost, before it follows. */
  pale: "#fff0c9",
};

/** Large ones for screens, small ones for whoever fights. */
const SIZES = { bar: 20, mini: 12 };

const fillings = Object.entries(SIZES).flatMap(([size, height]) => [
  [size, bed(height)] as const,
  ...Object.entries(FILLS).map(([name, fill]) => [`${size}_${name}`, filling(height, fill)] as const),
]);

/** The shelf of tabs along the lower edge of the menu. */
const tabBar = piece(
  32,
  134,
  rect(0, 0, 32, 134, 0, C.ink) +
    `<rect y="5" width="32" height="129" fill="url(#wood)"/>` +
    rect(0, 11, 32, 3, 0, C.gold, 0.8),
  [8, 24, 8, 24],
);

const tabChosen = piece(
  96,
  164,
  shape(notch(3, 3, 90, 190, 18), "url(#red)") +
    shape(notch(12, 12, 72, 180, 14), "none", { stroke: C.goldLight, width: 2.8 }),
  [34, 40, 34, 40],
);

/** A tab at a board's upper edge. */
const sideTab = (isChosen: boolean): Picture => {
  const line = isChosen ? C.goldLight : "#8f7753";
  const svg = [
    shape("M3 70V17A14 14 0 0 0 17 3H79A14 14 0 0 0 93 17V70", isChosen ? "url(#red)" : "url(#wood)"),
    streak("M11 70V21A14 14 0 0 0 21 11H75A14 14 0 0 0 85 21V70", line, 2.4, 0.8),
  ];
  return piece(96, 64, svg.join(""), [30, 30, 30, 8]);
};

export const bars: Record<string, Picture> = {
  ...Object.fromEntries(fillings),
  tab_bar: tabBar,
  tab_chosen: tabChosen,
  tab: sideTab(false),
  tab_on: sideTab(true),
  /** A rounded ground behind a figure of the battle's display. */
  pill: piece(48, 36, rect(0, 0, 48, 36, 18, "#221b28", 0.66), [20, 0, 20, 0]),
};
