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
