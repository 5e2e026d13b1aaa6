import { inSeconds, type Move, type Stance } from "../figure";

/** On both feet, the weapon at his side. */
export const rest: Stance = {
  root: 0,
  "root.x": 0,
  "root.y": 0,
  "hips.x": 0,
  "hips.y": 0,
  body: 0,
  "body.tall": 1,
  head: 0,
  armF: 34,
  handF: -50,
  armB: -20,
  legF: -3,
  legB: 3,
  "legs.scaleY": 1,
};

export const crouched: Stance = {
  "hips.y": -18,
  "hips.x": 0,
  body: -16,
  "body.tall": 0.8,
  head: -6,
  armF: 10,
  handF: -70,
  armB: -50,
  legF: 32,
  legB: -32,
  "legs.scaleY": 0.74,
};

const raised: Stance = {
  "hips.x": -10,
  "hips.y": 3,
  body: 14,
  "body.tall": 1.08,
  head: 8,
  armF: 168,
  handF: -150,
  armB: 158,
  legF: 12,
  legB: -14,
  "legs.scaleY": 1,
};

const struck: Stance = {
  "hips.x": 16,
  "hips.y": -16,
  body: -28,
  "body.tall": 0.84,
  head: -10,
  armF: 58,
  handF: -158,
  armB: 62,
  legF: 38,
  legB: -34,
  "legs.scaleY": 0.84,
};

/** Lifts with both hands what he holds, and drives it into the ground at each of these seconds. */
export function pounds(times: readonly number[], length: number): Move {
  return inSeconds({
    length,
    keys: [
      [0, rest],
      ...times.flatMap((time, i): Move["keys"] => {
        const before = times[i - 1] ?? 0;
        return [
          [before + (time - before) * 0.55, raised, "backOut"],
          [time - 0.1, { body: 18, armF: 176, "hips.x": -13 }],
          [time, struck, "cubicIn"],
          [time + 0.07, { "body.tall": 0.92, "hips.y": -12 }, "quadOut"],
        ];
      }),
      [length - 0.28, { ...struck, body: -24, "body.tall": 0.95 }],
      [length, rest, "cubicInOut"],
    ],
  });
}

/** Above everything that is seen. */
const SKY = 1300;

/** Up and out of sight, and down again in the last of the seconds for which his attack keeps him aloft. */
export const upAndDown = (length: number): Move =>
  inSeconds({
    length,
    stays: true,
    keys: [
      [0, rest],
      [0.26, crouched, "cubicOut"],
      [0.36, { ...raised, "root.y": 90, "body.tall": 1.14 }, "quadIn"],
      [0.5, { "root.y": SKY }],
      [length - 0.16, { ...raised, "root.y": SKY, "body.tall": 1.1, legF: 30, legB: -30 }],
      [length, { "root.y": 0 }, "linear"],
    ],
  });

/** The ground stops him. */
export const landed = (length: number): Move =>
  inSeconds({
    length,
    stays: true,
    keys: [
      [0, { ...struck, "root.y": 0, "body.tall": 0.7, "legs.scaleY": 0.62 }],
      [0.12, { ...struck, "body.tall": 0.9 }, "quadOut"],
      [length * 0.6, { ...struck, "body.tall": 0.95 }],
      [length, rest],
    ],
    events: [{ at: 0.02, name: "thud" }],
  });
