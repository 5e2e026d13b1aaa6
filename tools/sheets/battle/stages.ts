import type { Beat, Role } from "./beats";
import { type Cast, casts } from "./casts";
import { timelines } from "./timelines";
import type { Twist } from "./twists";

/**
 * Every battle on a line of its own. This is the place to make one easier or harder:
 *
 * - `level`: of the common enemy at the first and at the last second. Health and damage follow from it, also those of
 *   elites and bosses, who stand above the crowd (`roleLevels` in spawnRows.ts). Too many enemies survive: lower the
 *   second number. The start is dull: raise the first.
 * - `crowd`: how full the field is, 1 for an average stage. In each stage it fills more and more (`growth` in
 *   spawnRows.ts). More enemies also mean more gems.
 * - `tide`: the same for the flood alone.
 * - `boss`: 1 for a boss who lasts as long as the others.
 *
 * `npm run sheets` writes the sheets and prints what has become of each stage, `npm run sheets 002-1` tells the story of
 * one; a stage that is easier than the one before it is an error. What happens when is in timelines.ts, who takes part
 * in casts.ts.
 */
export interface Stage {
  sheet: string;
  course: readonly Beat[];
  cast: Cast;
  /** What the stage is remembered for. */
  twist: Twist;
  level: readonly [first: number, last: number];
  crowd: number;
  tide: number;
  boss: number;
  /** In the order in which they come. */
  bosses: readonly number[];
}

type Line = readonly [
  sheet: string,
  course: keyof typeof timelines,
  cast: keyof typeof casts,
  twist: Twist,
  level: readonly [number, number],
  crowd: number,
  tide: number,
  boss: number,
  bosses: readonly number[],
  /** Parts that somebody else plays here than in the rest of the chapter. */
  guests?: Partial<Record<Role, number>>,
];

const chapters: readonly Line[] = [
  // sheet, course, cast, twist, level, crowd, tide, boss, bosses, guests
  ["001-1", "ambush", "bandits", "surround", [1, 4.1], 0.55, 0.9, 1.5, [30100]],
  ["001-2", "trail", "bandits", "stampede", [3.5, 27], 0.85, 1.1, 0.9, [30100, 30500], { craft: 12500, flood: 10104 }],
  ["002-1", "hunt", "wolves", "stampede", [6.5, 25], 0.93, 0.97, 1.25, [30100, 30200]],
  ["002-2", "hunt", "wolves", "rush", [10.7, 34], 1, 1, 1.18, [30500, 30200], { second: 10900, craft: 12400 }],
  ["003-1", "road", "graves", "surround", [12, 63], 0.98, 1.12, 0.92, [30200, 30300]],
  ["003-2", "road", "graves", "wall", [13.5, 76], 0.98, 1.12, 0.92, [30400, 30300], { craft: 12400 }],
  ["003-3", "siege", "graves", "ambush", [17, 89], 1, 1.15, 0.95, [30200, 30300]],
  ["004-1", "road", "camp", "wall", [20, 92], 1.04, 1.2, 1, [30300, 30400]],
  ["004-2", "feud", "camp", "ambush", [21, 101], 1, 1.2, 1, [30200, 30300, 30400], { elite: 22000 }],
  ["004-3", "siege", "camp", "guard", [22, 112], 1, 1.2, 1, [30300, 30400], { craft: 12400 }],
  ["005-1", "road", "imps", "ambush", [24, 122], 1.04, 1.2, 1, [30400, 30500]],
  ["005-2", "feud", "imps", "rush", [27, 134], 1, 1.2, 1, [30300, 30400, 30500], { craft: 12400 }],
  ["005-3", "siege", "imps", "surround", [30, 148], 1, 1.2, 1, [30400, 30500]],
  ["006-1", "road", "bats", "rush", [34, 170], 1.04, 1.2, 1, [30500, 30600]],
  ["006-2", "feud", "bats", "stampede", [38, 190], 1, 1.2, 1, [30400, 30500, 30600]],
  ["006-3", "siege", "bats", "surround", [43, 215], 1, 1.2, 1, [30500, 30600], { elite: 20800 }],
  ["007-1", "road", "snow", "stampede", [50, 250], 1.06, 1.2, 1, [30600, 30100]],
  ["007-2", "feud", "snow", "wall", [56, 280], 1.02, 1.2, 1, [30500, 30600, 30100]],
  ["007-3", "siege", "snow", "guard", [61, 305], 1, 1.2, 1, [30600, 30100], { elite: 22500 }],
  ["008-1", "road", "pagoda", "surround", [71, 355], 1.06, 1.2, 1, [30100, 31500]],
  ["008-2", "feud", "pagoda", "stampede", [76, 380], 1.02, 1.2, 1, [30600, 30100, 31500]],
  ["008-3", "siege", "pagoda", "ambush", [84, 420], 1, 1.2, 1, [30300, 31500], { elite: 22600 }],
  ["009-1", "road", "blades", "rush", [97, 485], 1.06, 1.2, 1, [31500, 31400]],
  ["009-2", "feud", "blades", "ambush", [105, 525], 1.02, 1.2, 1, [30100, 31500, 31400], { elite: 21700 }],
  ["009-3", "siege", "blades", "guard", [110, 560], 1, 1.2, 1, [31500, 31400], { craft: 12500, elite: 22501 }],
  ["010-1", "road", "fire", "ambush", [130, 640], 1.08, 1.2, 1, [31400, 31000]],
  ["010-2", "feud", "fire", "wall", [135, 665], 1.04, 1.2, 1, [31500, 31400, 31000]],
  ["010-3", "siege", "fire", "surround", [140, 710], 1.02, 1.2, 1, [31400, 31000], { elite: 22700 }],
  ["011-1", "road", "shadows", "stampede", [165, 815], 1.08, 1.2, 1, [31000, 31100]],
  ["011-2", "feud", "shadows", "rush", [175, 870], 1.04, 1.2, 1, [31400, 31000, 31100]],
  ["011-3", "siege", "shadows", "guard", [180, 910], 1.02, 1.2, 1, [31000, 31100], { elite: 23200 }],
  ["012-1", "road", "desert", "wall", [205, 1020], 1.08, 1.2, 1, [31100, 31200]],
  ["012-2", "feud", "desert", "surround", [210, 1040], 1.04, 1.2, 1, [31000, 31100, 31200], { craft: 12500 }],
  ["012-3", "siege", "desert", "ambush", [220, 1110], 1.02, 1.2, 1, [31100, 31200], { elite: 21400 }],
  ["013-1", "road", "ghosts", "surround", [245, 1230], 1.08, 1.2, 1, [31200, 31300]],
  ["013-2", "feud", "ghosts", "ambush", [255, 1270], 1.04, 1.2, 1, [31100, 31200, 31300]],
  ["013-3", "siege", "ghosts", "guard", [260, 1310], 1.02, 1.2, 1, [31200, 31300], { elite: 23100 }],
  ["014-1", "road", "dragon", "rush", [295, 1480], 1.08, 1.2, 1, [31300, 31700]],
  ["014-2", "feud", "dragon", "wall", [300, 1490], 1.07, 1.2, 1, [31200, 31300, 31700], { craft: 12500 }],
  ["014-3", "siege", "dragon", "surround", [305, 1520], 1.02, 1.2, 1, [31300, 31700], { elite: 23300 }],
  ["015-1", "road", "masters", "ambush", [340, 1695], 1.09, 1.2, 1, [31700, 31600]],
  ["015-2", "feud", "masters", "rush", [340, 1710], 1.06, 1.2, 1, [31300, 31700, 31600], { craft: 12600 }],
  ["015-3", "siege", "masters", "guard", [345, 1730], 1.04, 1.2, 1, [31700, 31600], { elite: 22800 }],
  ["016-1", "road", "ghosts", "wall", [370, 1860], 1.1, 1.2, 1, [31600, 31700], { elite: 23100 }],
  ["016-2", "feud", "ghosts", "stampede", [375, 1880], 1.06, 1.2, 1, [31700, 31600, 31700]],
  ["016-3", "siege", "ghosts", "guard", [380, 1900], 1.04, 1.2, 1, [31600, 31700], { elite: 23300 }],
  ["017-1", "road", "dragon", "rush", [415, 2080], 1.1, 1.2, 1, [31700, 31600]],
  ["017-2", "feud", "dragon", "surround", [420, 2090], 1.06, 1.2, 1, [31600, 31700, 31600], { elite: 23200 }],
  ["017-3", "siege", "dragon", "guard", [425, 2124], 1.04, 1.2, 1, [31700, 31600], { elite: 23400 }],
];

const events: readonly Line[] = [
  ["shediao_1", "outpost", "army", "surround", [100, 400], 0.92, 0.9, 1, [6001]],
  ["shediao_2", "stand", "army", "rush", [135, 530], 0.97, 1, 1, [6002]],
  ["shediao_3", "stand", "army", "wall", [170, 660], 1.01, 1, 1, [6004], { elite: 5002 }],
  ["shediao_4", "stand", "army", "ambush", [205, 790], 1.01, 1, 1, [6001], { elite: 5003 }],
  ["shediao_5", "stand", "army", "stampede", [240, 920], 1.06, 1, 1, [6002], { elite: 5014 }],
  ["shediao_6", "stand", "army", "guard", [275, 1050], 1.1, 1, 1, [6004], { elite: 5002, heavy: 4005 }],
  ["shediao_7", "stand", "army", "guard", [310, 1180], 1.1, 1, 1, [6001], { elite: 5014, heavy: 4005 }],
];

function read([sheet, course, name, twist, level, crowd, tide, boss, bosses, guests]: Line): Stage {
  return {
    sheet,
    course: timelines[course],
    cast: { ...casts[name], ...guests },
    twist,
    level,
    crowd,
    tide,
    boss,
    bosses,
  };
}

export const chapterStages: readonly Stage[] = chapters.map(read);
export const eventStages: readonly Stage[] = events.map(read);
