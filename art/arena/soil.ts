/** The colours of a ground, quiet enough that everybody on it is seen. */
export interface Soil {
  base: string;
  shade: string;
  light: string;
  /** Cracks, and the darkest strokes. */
  deep: string;
  /** Whatever grows there. */
  green: string;
  /** Where nothing grows. */
  earth: string;
  /** Of what blooms there. */
  petals: readonly string[];
  pebble: string;
  /** Patches of grass or moss; shades of the ground itself if left out. */
  patches?: readonly [string, string];
  /** The wind has laid the patches, and nothing grows in them. */
  isSnow?: boolean;
}

export const MEADOW: Soil = {
  base: "#b7c67a",
  shade: "#9cba66",
  light: "#d9d894",
  deep: "#86a956",
  green: "#5f8f3c",
  earth: "#d8c592",
  petals: ["#fbf3e2", "#f4b8a6", "#fbf3e2"],
  pebble: "#b9b49c",
};

export const FOREST: Soil = {
  base: "#7fae9c",
  shade: "#639a8c",
  light: "#a3c6a8",
  deep: "#4f8579",
  green: "#357262",
  earth: "#a4a893",
  petals: ["#dcebf2", "#b9b6e6", "#dcebf2"],
  pebble: "#9db0ac",
};

export const GRAVES: Soil = {
  base: "#dcbc86",
  shade: "#cda871",
  light: "#f2dca8",
  deep: "#bb905e",
  green: "#8d8444",
  earth: "#cba582",
  petals: ["#c8452f", "#c8452f", "#e58a5a"],
  pebble: "#bda888",
  patches: ["#c9b568", "#b6a45c"],
};

export const RUINS: Soil = {
  base: "#bfae92",
  shade: "#a8987f",
  light: "#d6c6a4",
  deep: "#8f8069",
  green: "#728a4a",
  earth: "#c8b48e",
  petals: ["#e9dcb8", "#e9dcb8", "#d98c4e"],
  pebble: "#b9ad98",
  patches: ["#a3a878", "#969f66"],
};

export const SNOW: Soil = {
  base: "#cfdbe2",
  shade: "#a9c2d4",
  light: "#f0f3ee",
  deep: "#94b0c6",
  green: "#8f8358",
  earth: "#b9a68a",
  petals: ["#d65a48", "#d65a48", "#f0f3ee"],
  pebble: "#a8b0b6",
  isSnow: true,
};

// ---- those of single chapters, whose maps have others as well ----

/** A courtyard in autumn, under its own leaves. */
export const MAPLE: Soil = {
  base: "#e0c39c",
  shade: "#d2ab82",
  light: "#f3dfb4",
  deep: "#b08a68",
  green: "#a8904e",
  earth: "#d4a67c",
  petals: ["#f0c060", "#f8e6b0", "#f0c060"],
  pebble: "#c4ac92",
  patches: ["#d6a272", "#cc9668"],
};

/** A cave in which mushrooms give light. */
export const CAVE: Soil = {
  base: "#a495b6",
  shade: "#8c7ba3",
  light: "#c0afc8",
  deep: "#726089",
  green: "#5f8f95",
  earth: "#8f7f9c",
  petals: ["#8fe4dc", "#c9a4f0", "#8fe4dc"],
  pebble: "#8c82a6",
  patches: ["#8d7ca8", "#80709c"],
};

/** Deep winter: what is bare is ice. */
export const ICE: Soil = {
  base: "#dfe8ec",
  shade: "#c2d6e2",
  light: "#f8faf6",
  deep: "#a9c4d6",
  green: "#8ea3a4",
  earth: "#a9cfe0",
  petals: ["#ffffff", "#d65a48", "#ffffff"],
  pebble: "#a9b6bf",
  isSnow: true,
};

/** The court of a pagoda, wet from the rain: what is bare are puddles. */
export const COURT: Soil = {
  base: "#a0afac",
  shade: "#879a9b",
  light: "#bac6bd",
  deep: "#6b8086",
  green: "#55826a",
  earth: "#86a5b2",
  petals: ["#e9c65c", "#f1dc94", "#e9c65c"],
  pebble: "#9aa8a6",
  patches: ["#86a58e", "#789884"],
};

/** A street that many feet have trodden, with red paper from the crackers. */
export const MARKET: Soil = {
  base: "#b89a8c",
  shade: "#a18278",
  light: "#d6b89c",
  deep: "#86685f",
  green: "#7d7a4c",
  earth: "#c9a888",
  petals: ["#d8563f", "#f0c05a", "#d8563f"],
  pebble: "#a8968a",
  patches: ["#a98578", "#9b786d"],
};

/** What the fire mountain has burnt. */
export const CINDERS: Soil = {
  base: "#94837e",
  shade: "#7d6c69",
  light: "#ae9a8e",
  deep: "#5f5050",
  green: "#5c4a44",
  earth: "#7a6765",
  petals: ["#ff9a4a", "#ffc45a", "#ff9a4a"],
  pebble: "#6e6262",
  patches: ["#7f6d6a", "#72615f"],
};

/** Stone under a silver moon. */
export const SILVER: Soil = {
  base: "#a9b4c6",
  shade: "#8f9db6",
  light: "#ccd4dc",
  deep: "#71809c",
  green: "#6a7f92",
  earth: "#94a3ba",
  petals: ["#e9eff6", "#c9d6ee", "#e9eff6"],
  pebble: "#a0abbd",
  patches: ["#8c9bb4", "#8190ab"],
};

/** Sand, and rock where the wind has taken it away. */
export const DESERT: Soil = {
  base: "#ecc982",
  shade: "#dfb46a",
  light: "#f8e2a6",
  deep: "#cb9850",
  green: "#a39a4e",
  earth: "#d9a468",
  petals: ["#e2744a", "#f4e2b0", "#e2744a"],
  pebble: "#c9a878",
  patches: ["#e0b265", "#d6a65a"],
};

/** The paper on which everything here is painted. */
export const PAPER: Soil = {
  base: "#e2dac8",
  shade: "#c9c2b6",
  light: "#f4eddc",
  deep: "#9a969a",
  green: "#6e6c78",
  earth: "#cfc7ba",
  petals: ["#b7a6e0", "#8f8aa6", "#b7a6e0"],
  pebble: "#a9a5a6",
  patches: ["#bdb7b4", "#b0abac"],
};

/** Jade slabs above the clouds. */
export const JADE: Soil = {
  base: "#a6c6b0",
  shade: "#8bb29f",
  light: "#d3dfb8",
  deep: "#6a9a88",
  green: "#4f8a68",
  earth: "#dcc88a",
  petals: ["#f4d470", "#fbf0c8", "#f4d470"],
  pebble: "#b4bfa4",
  patches: ["#8fbb9c", "#82b092"],
};

/** Where the peach trees drop their blossoms. */
export const BLOSSOM: Soil = {
  base: "#e2c3b2",
  shade: "#d4a9a0",
  light: "#f6dfcc",
  deep: "#bb8c88",
  green: "#86965a",
  earth: "#efc9c0",
  petals: ["#f6a9b8", "#fff0ee", "#f6a9b8"],
  pebble: "#c4b0a4",
  patches: ["#b9bf86", "#adb57a"],
};
