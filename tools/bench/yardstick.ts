/** 400,000 steps of a linear congruential generator; its sum is used, lest the compiler leave the steps out. */
export function yardstick(): number {
  let state = 1;
  let sum = 0;
  for (let i = 0; i < 400_000; i++) {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    sum += Math.sqrt(state);
  }
  return sum;
}
