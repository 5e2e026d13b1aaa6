import type { XiuXianData } from "../../src/data/sheetRows";
import { upTo } from "./sheet";

/** By ten levels of cultivation: experience for the next level, and that of the smallest spirit ball. */
const decades = [
  [150, 10],
  [500, 20],
  [2000, 40],
  [6000, 60],
  [15000, 100],
  [32000, 160],
  [50000, 200],
  [90000, 300],
  [140000, 400],
  [240000, 600],
  [450000, 1000],
  [800000, 1600],
  [1100000, 2000],
  [1800000, 3000],
  [2600000, 4000],
  [7000000, 10000],
  [9000000, 12000],
  [12800000, 16000],
  [17000000, 20000],
  [21600000, 24000],
  [28500000, 30000],
  [40000000, 40000],
  [52500000, 50000],
  [79200000, 72000],
  [115000000, 100000],
  [156000000, 130000],
  [212500000, 170000],
  [260000000, 200000],
  [324000000, 240000],
  [420000000, 300000],
] as const;

const ballGrades = [1, 1.5, 2.5, 3.75, 5];

/** Every tenth level is a tribulation and gives three times the armour of the levels before it. */
export function cultivation(): XiuXianData[] {
  let armor = 0;
  return decades.flatMap(([needExp, ball], decade) =>
    upTo(10).map((step): XiuXianData => {
      const isTribulation = step === 10;
      armor += (decade + 1) * (isTribulation ? 3 : 1);
      return {
        lv: decade * 10 + step,
        needExp: isTribulation ? 0 : needExp,
        dujieSuccProbalitity: isTribulation ? 10000 : 0,
        info_1: armor * 4,
        info_2: armor * 2,
        info_3: armor,
        expBallExpArr: isTribulation ? [0] : ballGrades.map((grade) => Math.round(ball * grade)),
        expBallWeightArr: [25, 40, 20, 10, 5],
      };
    }),
  );
}
