/** 800,000 steps of a linear congruential generator: whole numbers only, which every compiler handles alike. */
export function yardstick(): number {
  let state = 1;
  for (let i = 0; i < 800_000; i++) state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
  return state;
}
