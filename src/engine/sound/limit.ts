/** Lets a sum of many sounds through as it is up to 0.8, and bends what would be too loud. */
export function limit(value: number): number {
  const over = Math.max(0, Math.abs(value) - 0.8);
  return Math.sign(value) * (Math.min(0.8, Math.abs(value)) + 0.2 * Math.tanh(over / 0.2));
}
