import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { centred } from "../../../../../art/strikes/picture";

/** A moon of breath that flies to the right, with what it leaves in the air. It is stretched to twice its height. */
const moon = (color: string): string =>
  [
    glow(24, 0, 130, 78, color, 0.8),
    `<path d="M-210 0Q-90 -22 20 -34V34Q-90 22 -210 0Z" fill="${color}" opacity=".45"/>`,
    `<path d="M-60 -64Q96 -76 108 0Q96 76 -60 64Q34 34 38 0Q34 -34 -60 -64Z" fill="${color}"/>`,
    `<path d="M-14 -52Q84 -58 96 0Q84 58 -14 52Q52 30 56 0Q52 -30 -14 -52Z" fill="#fff"/>`,
  ].join("");

/** A ray of light along a ribbon; its lower edge is the head. */
const ray = (color: string): string =>
  [
    `<path d="M0 0H64V226L32 256L0 226Z" fill="${color}" opacity=".28"/>`,
    `<path d="M12 0H52V232L32 252L12 232Z" fill="${color}"/>`,
    `<path d="M20 0H44V234L32 246L20 234Z" fill="#fff"/>`,
  ].join("");

const breath: Art = {
  atlas: "breath",
  pictures: {
    moon_1: centred(moon("#8fdcff"), 430, 170),
    moon_2: centred(moon("#7fb8ff"), 430, 170),
    moon_3: centred(moon("#a8f0ea"), 430, 170),
    ray_1: { svg: ray("#ffcf4a"), width: 64, height: 256, density: 0.5 },
    ray_2: { svg: ray("#ffb84a"), width: 64, height: 256, density: 0.5 },
  },
};

export default breath;
