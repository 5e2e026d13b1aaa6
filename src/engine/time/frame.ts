/** The frame that is being stepped. */
export const frame = {
  count: 0,
  /** Seconds that this frame lasts. */
  dt: 0,
  /** Seconds of all frames so far. */
  time: 0,
};
