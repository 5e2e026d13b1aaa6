import type { PlayerLvAndEquipmentInfoData, XiuXianData } from "../../src/data/sheetRows";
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

/** Speed that shoes give, between the levels at which it was set by hand. */
const shoeSpeeds = [
  [1, 3],
  [2, 6],
  [10, 18],
  [11, 20],
  [20, 35],
  [30, 51],
  [40, 67],
  [50, 83],
  [60, 100],
] as const;

/** The hero's own values and the base values of equipment, by level. */
export function heroLevels(): PlayerLvAndEquipmentInfoData[] {
  return upTo(60).map((lv) => {
    const growth = lv * (lv - 1);
    const maxHp = up(140 + 1.75 * growth);
    const damagePoint = up(20 + 0.4 * growth);
    return {
      lv,
      maxHp,
      damagePoint,
      armor: 0,
      moveSpeed: 500,
      restoreLife: 0,
      expBonus: 0,
      lucky: 0,
      weapon_info1: damagePoint,
      weapon_info2: up(0.2 * maxHp),
      top_info1: up(0.3 * maxHp),
      top_info2: Math.max(3, 2 * lv),
      pants_info1: up(0.5 * maxHp),
      pants_info2: Math.floor(0.7 * lv + 2 + 1e-9),
      ring_info1: lv < 10 ? 20 * lv - 10 : 30 * lv - 100,
      ring_info2: lv === 1 ? 2 : 8 * lv - 6,
      pendant_info1: 32 * lv - 24,
      pendant_info2: 40 * lv - 24,
      shoes_info1: Math.round(between(shoeSpeeds, lv)),
      shoes_info2: 10 * lv - 6,
    };
  });
}

/** Rounds up, but not for the last digit of a fraction. */
function up(value: number): number {
  return Math.ceil(value - 1e-9);
}

function between(points: readonly (readonly [number, number])[], at: number): number {
  const after = points.findIndex(([x]) => x >= at);
  const [toX, toY] = points[after] ?? [at, 0];
  const [fromX, fromY] = points[after - 1] ?? [toX - 1, toY];
  return fromY + ((toY - fromY) * (at - fromX)) / (toX - fromX);
}
