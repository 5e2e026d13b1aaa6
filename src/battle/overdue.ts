import { STEP } from "#engine";

/**
 * A battle counts in ordinary steps: what falls due within one comes at its end, and the next wait begins there. A phone
 * that is too slow for so many makes longer steps, and what they are late beyond that counts for the next wait.
 */
export const overdue = (late: number): number => Math.max(0, late - STEP);
