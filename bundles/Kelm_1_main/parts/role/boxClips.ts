import type { Clip, Clips, Key } from "#engine";

/**
 * By quality: colour of the light that comes out, and how long the box holds it back. Many keys are used one by one, so
 * only what is rare lets the player wait.
 */
const CONTENTS = [
  [0xfff3d0, 0.1],
  [0x9af0c0, 0.14],
  [0x8fd0ff, 0.2],
  [0xd9a8ff, 0.36],
  [0xffc04a, 0.6],
] as const;
/** Seconds for which the lid is open before its content is shown. */
const OPEN = 0.2;

/** It trembles more and more, ducks, and springs open. */
function opening(color: number, wait: number): Clip {
  const shakes = Math.round(wait / 0.08);
  const trembling = Array.from(
    { length: shakes },
    (_, i): Key<number> => [(i + 1) * 0.08, ((i % 2 ? -1 : 1) * 5 * (i + 1)) / shakes],
  );
  const end = wait + 0.1 + OPEN;
  return {
    length: end,
    events: [{ time: end, call: "onOpen" }],
    tracks: [
      {
        node: "chest",
        field: "frame",
        keys: [
          [0, "scenery/box"],
          [wait + 0.1, "scenery/box_open"],
        ],
      },
      { node: "chest", field: "angle", keys: [[0, 0], ...trembling, [wait + 0.06, 0]] },
      {
        node: "chest",
        field: "scaleY",
        keys: [
          [0, 1],
          [wait, 1],
          [wait + 0.09, 0.78, "quadOut"],
          [wait + 0.2, 1.14, "quadOut"],
          [end, 1, "quadInOut"],
        ],
      },
      {
        node: "chest",
        field: "scaleX",
        keys: [
          [0, 1],
          [wait, 1],
          [wait + 0.09, 1.12, "quadOut"],
          [wait + 0.2, 0.92, "quadOut"],
          [end, 1, "quadInOut"],
        ],
      },
      { node: "light", field: "color", keys: [[0, color]] },
      {
        node: "light",
        field: "opacity",
        keys: [
          [0, 0],
          [wait, 90],
          [wait + 0.1, 255, "quadIn"],
          [end, 255],
        ],
      },
      {
        node: "light",
        field: "scale",
        keys: [
          [0, 0.4],
          [wait, 0.6],
          [wait + 0.2, 1.5, "backOut"],
          [end, 1.7],
        ],
      },
      { node: "beam", field: "color", keys: [[0, color]] },
      {
        node: "beam",
        field: "opacity",
        keys: [
          [0, 0],
          [wait + 0.1, 0],
          [wait + 0.18, 230],
          [end, 255],
        ],
      },
    ],
  };
}

/** By quality, counted from 1. */
export const boxClips: Clips = Object.fromEntries(
  CONTENTS.map(([color, wait], quality) => [`baoxiang${quality + 1}`, opening(color, wait)]),
);
