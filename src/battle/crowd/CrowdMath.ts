/** Below this, two directions count as parallel. */
export const CROWD_EPSILON = 0.0001;

export const sqr = (x: number): number => x * x;
