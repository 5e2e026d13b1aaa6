/** How a small thing is drawn at a moment: its place, its share of its size, and how much of it is seen. */
export interface Pose {
  x: number;
  y: number;
  width: number;
  height: number;
  opacity: number;
}

/** Moves one of many, of which `i` is the number. */
type Motion = (pose: Pose, seconds: number, i: number) => void;

/** How far to each side a gust carries things. */
const GUST = 40;

const float: Motion = (pose, seconds, i) => {
  pose.x += GUST * Math.sin(seconds + i);
};

/** What moves by itself on the ground and in the air, besides what the wind does with it. */
export const motions = {
  /** Snow, mist and clouds: to and fro. */
  float,
  /** Petals, leaves and paper: to and fro, over and over. */
  flutter(pose, seconds, i) {
    float(pose, seconds, i);
    pose.width *= Math.cos(2 * seconds + i);
  },
  /** Fireflies and sparks: here and there, now bright, now gone. */
  blink(pose, seconds, i) {
    float(pose, seconds, i);
    pose.y += GUST * Math.cos(0.7 * seconds + 2 * i);
    pose.opacity = Math.max(0, Math.sin(1.6 * seconds + 2.4 * i));
  },
  /** Firelight on the ground. */
  flicker(pose, seconds, i) {
    pose.opacity = 0.85 + 0.1 * Math.sin(9 * seconds + i) + 0.05 * Math.sin(23 * seconds + i);
  },
  /** Rings on water, each time in another place. */
  ripple(pose, seconds, i) {
    const time = 1.5 * seconds + 0.37 * i;
    const drop = Math.floor(time);
    const share = time - drop;
    pose.x += 977 * drop;
    pose.y += 1361 * drop;
    pose.width *= share;
    pose.height *= share;
    pose.opacity = 1 - share;
  },
} satisfies Record<string, Motion>;
