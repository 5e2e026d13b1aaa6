import { flakes, type Layer, leaves, lights, mist, petals, pools, rain, rings, streaks, strewn } from "./weather";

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

/** By chapter. */
export const sceneries: readonly Scenery[] = [
  // 1: a spring morning in the bamboo
  { light: [0xffffff, 0xfff3d2, 0xffe0b8] },
  // 2: wolves under a full moon, among fireflies
  {
    light: [0xb8c8f0, 0xa4b4ea, 0xb0b4e6],
    air: [lights(170, [0xf0ff8a, 0xb8ffd0])],
  },
  // 3: the old graveyard in its mist, with lights that nobody carries
  {
    light: [0xaec4b0, 0x9cb4ac, 0xa4bcae],
    air: [mist(0xe4f6dc, 255), lights(80, [0x5aff9a])],
  },
  // 4: an army's camp in a winter night, by its fires
  {
    light: [0xc4acd0, 0x9ca4dc, 0x949cd4],
    things: [pools(14, 0xff8a3a), strewn(14, "camp/fire")],
    air: [lights(90, [0xff9a4a, 0xffc05a], { x: 30, y: 130 })],
  },
  // 5: maples in the storm that the imps bring
  {
    light: [0xffe0b8, 0xffcca0, 0xf0b49a],
    things: [strewn(170, "ruins/heap", "ruins/leaves_0")],
    air: [leaves(150, { x: -330, y: -90 }, 0xd0562e, 0xe8963c)],
    near: [leaves(40, { x: -620, y: -170 }, 0xd0562e, 0xe8963c)],
  },
  // 6: a cave in which stones give light and water drips
  {
    light: [0xd4c4f0, 0xbcacdf, 0xc4b4e4],
    ground: "cave",
    things: [strewn(60, "cave/crystals_0", "cave/crystals_1", "cave/mushrooms"), rings(50, 0xc8f0f4)],
    air: [lights(70, [0x9af0f0, 0xd0a0ff], { x: 0, y: 40 })],
  },
  // 7: a blizzard in the mountains
  {
    light: [0xffffff, 0xeaf2ff, 0xdce6fa],
    ground: "ice",
    things: [strewn(26, "ice/steps")],
    air: [flakes(260, { x: -260, y: -330 })],
    near: [flakes(90, { x: -520, y: -640 })],
  },
  // 8: rain on the court of the pagoda
  {
    light: [0xd4dce0, 0xbccad4, 0xc4ced8],
    ground: "court",
    things: [strewn(40, "court/talismans_0", "court/talismans_1"), rings(120)],
    near: [rain(130)],
  },
  // 9: the night market, whose lanterns fly away
  {
    light: [0xf0c8b4, 0xdcb0b0, 0xd0a8b4],
    ground: "market",
    things: [strewn(90, "market/paper_0", "market/paper_1"), pools(26, 0xffa040)],
    air: [{ frames: ["weather/lantern"], count: 26, wind: { x: 24, y: 60 }, motion: "float" }],
  },
  // 10: ashes and sparks on the fire mountain
  {
    light: [0xffd8c0, 0xf0c0ac, 0xf4b8a0],
    ground: "cinders",
    things: [strewn(70, "cinders/cracks_0", "cinders/cracks_1", "cinders/lava")],
    air: [flakes(80, { x: 60, y: -110 }, 0x5a4e50), lights(150, [0xff8a3a, 0xffc04a], { x: 60, y: 240 })],
  },
  // 11: clouds chase over a moonlit ruin, and shadows below them
  {
    light: [0xd0dcf4, 0xb8c8ec, 0xc0ccec],
    ground: "silver",
    things: [strewn(20, "silver/bones")],
    air: [mist(0x1a2444, 200, 420)],
  },
  // 12: sand in the wind of the desert
  {
    light: [0xfffaea, 0xfff0d0, 0xffd8a8],
    ground: "desert",
    things: [strewn(90, "desert/waves", "desert/waves", "desert/waves", "desert/skull", "desert/bones")],
    air: [streaks(90, 0xfff2c4)],
    near: [streaks(30, 0xfff2c4)],
  },
  // 13: ghosts in a world of paper and ink
  {
    light: [0xffffff, 0xeee8fa, 0xe0dcf6],
    ground: "paper",
    things: [strewn(50, "paper/blot_0", "paper/blot_1")],
    air: [mist(0x2a2438, 170, 70), lights(60, [0xb08aff])],
  },
  // 14: above the clouds, on the dragon's terrace
  {
    light: [0xffffff, 0xfff0d0, 0xffe0c0],
    ground: "jade",
    things: [strewn(60, "jade/treasure_0", "jade/treasure_1")],
    air: [{ frames: ["weather/cloud"], count: 16, wind: { x: 60, y: 0 }, motion: "float" }, lights(80, [0xffe08a])],
  },
  // 15: peach blossoms fall on the blades of old masters
  {
    light: [0xffffff, 0xffeee8, 0xffdcd4],
    ground: "blossom",
    things: [strewn(110, "blossom/blade_0", "blossom/blade_1", "blossom/petals", "blossom/petals")],
    air: [petals(220, { x: -170, y: -120 }, 0xf9a4b8, 0xfff0ee)],
    near: [petals(40, { x: -340, y: -250 }, 0xf9a4b8, 0xffe4e4)],
  },
];
