import type { Pattern } from "../../games/wallDefence/EnemyManager_TF2_Kelm_MorePlay";

/** Waves from one to another, both included. */
const waves = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);
/** Lines as they are seen: the lowest comes first. */
const lines = (...rows: readonly string[]): number[][] => rows.map((row) => [...row].map(Number));

const GUARD = 0;
const ELDER = 25;
const DIGGER = 26;

/** The sheet that the game lacks. Early waves leave a lane on which bolts get past them, to the doors behind. */
export const patterns: readonly Pattern[] = [
  {
    enemyId: GUARD,
    scale: 1,
    queue: lines("10001", "01010"),
    includeWave: waves(1, 1),
    const_val: 2,
    min_weight: 60,
    max_weight: 0,
  },
  {
    enemyId: GUARD,
    scale: 1,
    queue: lines("10001", "00000", "10001"),
    includeWave: waves(2, 5),
    const_val: 2,
    min_weight: 60,
    max_weight: 0,
  },
  {
    enemyId: ELDER,
    scale: 1,
    queue: lines("01100", "00000", "00110"),
    includeWave: waves(2, 5),
    const_val: 3,
    min_weight: 60,
    max_weight: 0,
  },
  {
    enemyId: ELDER,
    scale: 1,
    queue: lines("10101", "01010", "10101", "01010"),
    includeWave: waves(5, 9),
    const_val: 6,
    min_weight: 40,
    max_weight: 10,
  },
  {
    enemyId: GUARD,
    scale: 1,
    queue: lines("11111", "11011", "10101", "11111"),
    includeWave: waves(6, 13),
    const_val: 8,
    min_weight: 30,
    max_weight: 30,
  },
  {
    enemyId: DIGGER,
    scale: 1.2,
    queue: lines("1101", "1011", "1101", "1011", "1111"),
    includeWave: waves(8, 15),
    const_val: 8,
    min_weight: 20,
    max_weight: 50,
  },
  {
    enemyId: ELDER,
    scale: 1,
    queue: lines("11011", "11111", "11011", "11111", "11011"),
    includeWave: waves(10, 18),
    const_val: 10,
    min_weight: 10,
    max_weight: 60,
  },
  {
    enemyId: GUARD,
    scale: 0.9,
    queue: lines("1111111", "0101010", "1111111", "0101010", "1111111"),
    includeWave: waves(13, 22),
    const_val: 12,
    min_weight: 10,
    max_weight: 90,
  },
  {
    enemyId: ELDER,
    scale: 0.9,
    queue: lines("1111111", "1101011", "1111111", "1011101", "1111111", "1111111"),
    includeWave: waves(17, 60),
    const_val: 16,
    min_weight: 10,
    max_weight: 120,
  },
  {
    enemyId: DIGGER,
    scale: 1.1,
    queue: lines("111111", "111111", "111111", "111111", "111111", "111111"),
    includeWave: waves(21, 60),
    const_val: 20,
    min_weight: 10,
    max_weight: 120,
  },
];
