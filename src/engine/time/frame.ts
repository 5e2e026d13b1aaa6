/** The frame that is being stepped. */
export const frame = {
  count: 0,
  /** Seconds that this frame lasts. */
  dt: 0,
  /** Seconds of all frames so far. */
  time: 0,
};

/** Sums of frame times miss round figures by a hair; what takes 0.1 s is still over in the sixth frame of 1/60 s. */
export const HAIR = 1e-6;
