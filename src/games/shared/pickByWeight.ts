import { RandomUtils } from "../../framework/utils/RandomUtils";

interface Weighted {
  readonly weight: number;
}

/** One row, with a chance in proportion to its weight; the first one has a little more than its share. */
export function pickByWeight<Row extends Weighted>(rows: readonly Row[]): Row | undefined {
  let left = RandomUtils.getRandomInt(
    0,
    rows.reduce((sum, { weight }) => sum + weight, 0),
  );
  return rows.find(({ weight }) => {
    left -= weight;
    return left <= 0;
  });
}
