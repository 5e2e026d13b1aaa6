import type { Art } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { centred } from "../../../../../art/strikes/picture";

/** A broad wave of breath that flies to the right. It is stretched to twice its height. */
const moon = (color: string): string =>
  [
    glow(0, 0, 150, 112, color, 0.6),
    `<path d="M-190 -34Q-60 -30 40 -40V40Q-60 30 -190 34Q-110 0 -190 -34Z" fill="${color}" opacity=".35"/>`,
    `<path d="M-96 -104Q104 -84 118 0Q104 84 -96 104Q36 52 40 0Q36 -52 -96 -104Z" fill="${color}"/>`,
    `<path d="M-50 -88Q92 -68 104 0Q92 68 -50 88Q60 42 64 0Q60 -42 -50 -88Z" fill="#fff"/>`,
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
    moon_1: centred(moon("#8fdcff"), 430, 230),
    moon_2: centred(moon("#7fb8ff"), 430, 230),
    moon_3: centred(moon("#a8f0ea"), 430, 230),
    ray_1: { svg: ray("#ffcf4a"), width: 64, height: 256, density: 0.5 },
    ray_2: { svg: ray("#ffb84a"), width: 64, height: 256, density: 0.5 },
  },
};

export default breath;
