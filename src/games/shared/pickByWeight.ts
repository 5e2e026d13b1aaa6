import { RandomUtils } from "../../framework/utils/RandomUtils";

/** One row, with a chance in proportion to its weight; the first one has a little more than its share. */
export function pickByWeight<Row extends { readonly weight: number }>(rows: readonly Row[]): Row | undefined {
  return RandomUtils.pickByWeight(rows, ({ weight }, i) => (i === 0 ? weight + 1 : weight));
}
