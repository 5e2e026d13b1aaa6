import type { Art, Picture } from "../../../../../art/hand/picture";

/** Each has an atlas of its own: a battle loads only the ground that it is fought on, and nothing bleeds into its edges. */
const ground = (name: string, color: string): Record<string, Picture> => ({
  [name]: {
    width: 1440,
    height: 1440,
    density: 0.1,
    atlas: `ground-${name}`,
    svg: `<rect width="1440" height="1440" fill="${color}"/>`,
  },
});

/** The chapters' grounds. */
const grounds: Art = {
  pictures: {
    ...ground("grass", "#a9b57c"),
    ...ground("earth", "#c4ad84"),
    ...ground("forest", "#8fa276"),
    ...ground("stone", "#b3a996"),
    ...ground("camp", "#b99f78"),
  },
};

export default grounds;
