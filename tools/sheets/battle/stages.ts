import { type Cast, casts } from "./casts";
import { type Course, courses } from "./courses";

/**
 * Every battle on a line of its own. This is the place to make one easier or harder:
 *
 * - `level`: of the common enemy at the first and at the last second. Health and damage follow from it, also those of
 *   leaders and bosses, who stand above the crowd (`roleLevels` in spawnRows.ts). Too many enemies survive: lower the
 *   second number. The start is dull: raise the first.
 * - `crowd`: how full the field is, 1 for an average stage. In each stage it fills more and more (`growth` in
 *   spawnRows.ts). More enemies also mean more gems.
 * - `tide`: the same for the flood alone.
 * - `boss`: 1 for a boss who lasts as long as the others.
 *
 * `npm run sheets` writes the sheets and prints what has become of each stage, `npm run sheets 002-1` tells the story of
 * one; a stage that is much easier than an earlier one is an error. What a minute can be is told in scenes.ts, which
 * follow each other in courses.ts, and who takes part in casts.ts.
 */
export interface Stage {
  sheet: string;
  course: Course;
  cast: Cast;
  level: readonly [first: number, last: number];
  crowd: number;
  tide: number;
  boss: number;
  /** In the order in which they come; some come together. */
  bosses: readonly Round[];
}

type Round = number | readonly number[];

type Line = readonly [
  sheet: string,
  course: keyof typeof courses,
  cast: keyof typeof casts,
  level: readonly [number, number],
  crowd: number,
  tide: number,
  boss: number,
  bosses: readonly Round[],
  /** Parts that somebody else plays here than in the rest of the chapter. */
  guests?: Partial<Cast>,
];

const chapters: readonly Line[] = [
  // sheet, course, cast, level, crowd, tide, boss, bosses, guests
  ["001-1", "meadow", "bandits", [1, 2], 1.01, 1, 2.33, [30100]],
  ["001-2", "trail", "bandits", [7.3, 50], 0.85, 1.1, 0.7, [30102, 30500], { craft: 12500, flood: 10104 }],
  ["002-1", "hunt", "wolves", [15.9, 65], 0.93, 0.97, 1.32, [30102, 30200]],
  ["002-2", "pass", "wolves", [26, 85], 1, 1, 1.2, [30501, 30200], { second: 10900, craft: 12400 }],
  ["003-1", "road", "graves", [40, 205], 0.98, 1.12, 0.6, [30201, 30300], { leaders: [20300, 21500] }],
  ["003-2", "marsh", "graves", [64, 305], 0.98, 1.08, 0.57, [30400, 30300], { craft: 12400 }],
  ["003-3", "siege", "graves", [74, 370], 1, 1.15, 0.61, [30201, 30300]],
  ["004-1", "marsh", "camp", [83, 385], 1.08, 1.2, 1, [30301, 30400], { leaders: [21100, 21200] }],
  ["004-2", "ridge", "camp", [110, 530], 1.2, 1.2, 1, [30201, 30301, 30400], { leaders: [22000, 21100] }],
  ["004-3", "storm", "camp", [100, 535], 0.96, 1.08, 1, [30301, 30400], { craft: 12400 }],
  ["005-1", "road", "imps", [100, 515], 1.08, 1.2, 1, [30401, 30502], { leaders: [21800, 22000] }],
  ["005-2", "feud", "imps", [130, 675], 1.12, 1.2, 1, [30301, 30401, 30502], { craft: 12400 }],
  ["005-3", "siege", "imps", [125, 620], 0.96, 1.08, 1, [30401, 30502]],
  ["006-1", "marsh", "bats", [125, 645], 1.08, 1.2, 1, [30501, 30600], { leaders: [20600, 20800] }],
  ["006-2", "ridge", "bats", [155, 780], 1.2, 1.2, 1, [30401, 30501, 30600]],
  ["006-3", "storm", "bats", [150, 775], 0.96, 1.08, 1, [30501, 30600], { leaders: [20800, 20600] }],
  ["007-1", "road", "snow", [160, 810], 1.08, 1.2, 0.85, [30601, 30700], { leaders: [21300, 22600] }],
  ["007-2", "feud", "snow", [190, 940], 1.12, 1.2, 0.85, [30501, 30601, 30700]],
  ["007-3", "siege", "snow", [200, 1005], 0.96, 1.08, 0.85, [30601, 30700], { leaders: [22500, 21300] }],
  ["008-1", "marsh", "pagoda", [200, 1025], 1.08, 1.2, 0.85, [30101, 31500]],
  ["008-2", "ridge", "pagoda", [275, 1370], 1.2, 1.2, 0.85, [30701, 30101, 31500], { leaders: [21700, 22600] }],
  ["008-3", "storm", "pagoda", [240, 1200], 0.96, 1.08, 0.85, [30301, 31500], { leaders: [22600, 21200] }],
  ["009-1", "road", "blades", [225, 1150], 1.08, 1.2, 0.85, [31501, 31400], { leaders: [21700, 22600] }],
  ["009-2", "feud", "blades", [235, 1170], 1.12, 1.2, 0.85, [30701, 31501, 31400], { leaders: [22300, 21700] }],
  ["009-3", "siege", "blades", [210, 1070], 0.96, 1.08, 0.9, [31501, 31400], { craft: 12500, leaders: [22501, 22300] }],
  ["010-1", "marsh", "fire", [260, 1290], 1.08, 1.2, 1, [31401, 31000], { leaders: [20800, 22300] }],
  ["010-2", "ridge", "fire", [315, 1575], 1.2, 1.2, 1, [31501, 31401, 31000]],
  ["010-3", "storm", "fire", [270, 1360], 0.96, 1.08, 1, [31401, 31000], { leaders: [22700, 20800] }],
  ["011-1", "road", "shadows", [330, 1630], 1.08, 1.2, 0.85, [31001, 31100], { leaders: [21500, 22700] }],
  ["011-2", "feud", "shadows", [335, 1645], 1.12, 1.2, 0.85, [31401, 31001, 31100]],
  ["011-3", "siege", "shadows", [295, 1480], 0.96, 1.08, 0.85, [31001, 31100], { leaders: [23200, 21500] }],
  ["012-1", "marsh", "desert", [290, 1425], 1.08, 1.2, 0.8, [31101, 31200], { leaders: [21600, 23200] }],
  ["012-2", "ridge", "desert", [330, 1650], 1.2, 1.2, 0.8, [31001, 31101, 31200], { craft: 12500 }],
  ["012-3", "storm", "desert", [340, 1710], 0.96, 1.08, 0.8, [31101, 31200], { leaders: [21400, 21600] }],
  ["013-1", "road", "ghosts", [295, 1485], 1.08, 1.2, 0.7, [30900, 30800], { leaders: [22200, 21400] }],
  ["013-2", "feud", "ghosts", [315, 1540], 1.12, 1.2, 0.7, [31201, 30901, 30800]],
  ["013-3", "siege", "ghosts", [325, 1625], 0.96, 1.08, 0.7, [[30910, 30911], 30800], { leaders: [23100, 22200] }],
  ["014-1", "marsh", "dragon", [280, 1425], 1.08, 1.2, 0.7, [31300, 31700], { leaders: [23000, 23100] }],
  ["014-2", "ridge", "dragon", [365, 1860], 1.2, 1.2, 0.7, [30801, 31300, 31700], { craft: 12500 }],
  ["014-3", "storm", "dragon", [295, 1505], 0.96, 1.08, 0.7, [31300, 31700], { leaders: [23300, 23000] }],
  ["015-1", "road", "masters", [340, 1685], 1.08, 1.2, 0.85, [31702, 31600], { leaders: [23400, 23300] }],
  ["015-2", "feud", "masters", [335, 1690], 1.12, 1.2, 0.85, [31300, 31702, 31600], { craft: 12600 }],
  ["015-3", "siege", "masters", [350, 1760], 0.96, 1.08, 0.85, [31601, 31701], { leaders: [22800, 23400] }],
  ["016-1", "marsh", "ghosts", [315, 1590], 1.08, 1.2, 1, [31601, 30900], { leaders: [23100, 22200] }],
  ["016-2", "ridge", "ghosts", [330, 1655], 1.2, 1.2, 1, [31702, 31601, 30901]],
  ["016-3", "storm", "ghosts", [325, 1625], 0.96, 1.08, 1, [31601, [30910, 30911]], { leaders: [23300, 22200] }],
  ["017-1", "road", "dragon", [355, 1780], 1.08, 1.2, 1, [30901, 31701]],
  ["017-2", "feud", "dragon", [360, 1785], 1.12, 1.2, 1, [31601, 31702, 31701], { leaders: [23200, 23000] }],
  ["017-3", "siege", "dragon", [365, 1815], 0.96, 1.08, 1, [[30910, 30911], 31701], { leaders: [23400, 23000] }],
];

/** One more opens each day, made for whoever has just won 9-3 and wins a stage a day from then on. */
const events: readonly Line[] = [
  ["shediao_1", "outpost", "army", [245, 980], 0.92, 0.9, 1, [6001]],
  ["shediao_2", "stand", "army", [250, 1005], 0.97, 1, 1, [6002]],
  ["shediao_3", "stand", "army", [230, 930], 1.01, 1, 1, [6004], { leaders: [5002, 5001] }],
  ["shediao_4", "stand", "army", [255, 1050], 1.01, 1, 1, [6001], { leaders: [5003, 5001] }],
  ["shediao_5", "stand", "army", [275, 1125], 1.06, 1, 1, [6002], { leaders: [5014, 5001] }],
  ["shediao_6", "stand", "army", [250, 1025], 1.1, 1, 1, [6004], { leaders: [5002, 5001] }],
  ["shediao_7", "stand", "army", [260, 1075], 1.1, 1, 1, [6001], { leaders: [5014, 5001] }],
];

function read([sheet, course, name, level, crowd, tide, boss, bosses, guests]: Line): Stage {
  return {
    sheet,
    course: courses[course],
    cast: { ...casts[name], ...guests },
    level,
    crowd,
    tide,
    boss,
    bosses,
  };
}

export const chapterStages: readonly Stage[] = chapters.map(read);
export const eventStages: readonly Stage[] = events.map(read);
