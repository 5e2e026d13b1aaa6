import { prefab } from "#engine";
import { courses } from "../../../src/games/pourBullet/courses";
import { Level } from "./Level";

/** A prefab for each course. */
export const levels = Object.fromEntries(
  courses.map((course, index) => [`./Quorl/lv/Quorl_lv_${index + 1}.tsx`, prefab(<Level {...{ course, index }} />)]),
);
