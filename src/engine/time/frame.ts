/** The frame that is being stepped. */
export const frame = {
  count: 0,
  /** Seconds that this frame lasts. */
  dt: 0,
  /** Seconds of all frames so far. */
  time: 0,
};

/** Seconds of an ordinary step. */
export const STEP = 1 / 60;

/** How many ordinary steps one of so many seconds stands for: a phone that is too slow for them all makes longer ones. */
export const stepsIn = (dt: number): number => Math.max(1, Math.round(dt / STEP));

/** Sums of frame times miss round figures by a hair; what takes 0.1 s is still over in the sixth frame of 1/60 s. */
export const HAIR = 1e-6;
