import type { Vec2 } from "#engine";
import type { motions } from "./motions";

/** Many of the same kind, all over the ground or in the air. */
export interface Layer {
  /** Pictures of the maps' folder; white ones take the colours. */
  frames: readonly string[];
  /** A screen shows about a fifth of them. */
  count: number;
  colors?: readonly number[];
  /** Units a second. */
  wind?: Readonly<Vec2>;
  motion?: keyof typeof motions;
  /** Light is added to what lies behind it. */
  isLight?: boolean;
  /** From 0 to 255. */
  opacity?: number;
}

/** What a chapter has that no other one has, though they share their maps. */
export interface Scenery {
  /** Colours of the light, from the beginning of a battle to its end. */
  light: readonly number[];
  /** The folder of another ground than that of the map. */
  ground?: string;
  /** What lies on the ground. */
  things?: readonly Layer[];
  /** What is in the air, behind everybody. */
  air?: readonly Layer[];
  /** What passes close before the eye; little of it, since it covers whoever fights. */
  near?: readonly Layer[];
}

const fireflies: Layer = {
  frames: ["weather/glow"],
  count: 170,
  colors: [0xf0ff8a, 0xb8ffd0],
  motion: "blink",
  isLight: true,
};
const mist = (color: number, opacity: number): Layer => ({
  frames: ["weather/mist"],
  count: 26,
  colors: [color],
  wind: { x: 46, y: 0 },
  motion: "float",
  opacity,
});

/** By chapter. */
export const sceneries: readonly Scenery[] = [
  // a spring morning in the bamboo
  { light: [0xffffff, 0xfff3d2, 0xffe0b8] },
  // wolves under a full moon, among fireflies
  { light: [0xb8c8f0, 0xa4b4ea, 0xb0b4e6], air: [fireflies] },
  // the old graveyard in its mist, with lights that nobody carries
  {
    light: [0xaec4b0, 0x9cb4ac, 0xa4bcae],
    air: [
      mist(0xe4f6dc, 255),
      { frames: ["weather/glow"], count: 80, colors: [0x5aff9a], motion: "blink", isLight: true },
    ],
  },
  // an army's camp in a winter night, by its fires
  {
    light: [0xc4acd0, 0x9ca4dc, 0x949cd4],
    things: [
      { frames: ["weather/firelight"], count: 14, colors: [0xff8a3a], motion: "flicker", isLight: true },
      { frames: ["camp/fire"], count: 14 },
    ],
    air: [
      {
        frames: ["weather/glow"],
        count: 90,
        colors: [0xff9a4a, 0xffc05a],
        wind: { x: 30, y: 130 },
        motion: "blink",
        isLight: true,
      },
    ],
  },
  // maples in the storm that the imps bring
  {
    light: [0xffe0b8, 0xffcca0, 0xf0b49a],
    things: [{ frames: ["ruins/heap", "ruins/leaves_0"], count: 170 }],
    air: [{ frames: ["ruins/mote_0", "ruins/mote_1"], count: 170, wind: { x: -330, y: -90 }, motion: "flutter" }],
    near: [
      {
        frames: ["weather/leaf"],
        count: 40,
        colors: [0xd0562e, 0xe8963c],
        wind: { x: -620, y: -170 },
        motion: "flutter",
      },
    ],
  },
];
