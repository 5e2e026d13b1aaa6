/** The colours of a ground, quiet enough that everybody on it is seen. */
export interface Soil {
  base: string;
  shade: string;
  light: string;
  /** Cracks, and the darkest strokes. */
  deep: string;
  /** Whatever grows there. */
  green: string;
  pebble: string;
}

export const MEADOW: Soil = {
  base: "#b4bc7a",
  shade: "#99ae68",
  light: "#d8d094",
  deep: "#8ba05a",
  green: "#6b8a3e",
  pebble: "#a9a78c",
};

export const FOREST: Soil = {
  base: "#84a08a",
  shade: "#688a7e",
  light: "#a6b998",
  deep: "#5d7d72",
  green: "#456b5c",
  pebble: "#93a199",
};

export const GRAVES: Soil = {
  base: "#c6ae84",
  shade: "#ac9170",
  light: "#dccba0",
  deep: "#9c8262",
  green: "#8a8450",
  pebble: "#b3a58c",
};

export const RUINS: Soil = {
  base: "#b5ab98",
  shade: "#a29884",
  light: "#cbc0a8",
  deep: "#8d8475",
  green: "#7d8a58",
  pebble: "#b3aa98",
};

export const SNOW: Soil = {
  base: "#ccd4d4",
  shade: "#abbdc8",
  light: "#e8ebe4",
  deep: "#9fb1be",
  green: "#8f876c",
  pebble: "#a8acae",
};
