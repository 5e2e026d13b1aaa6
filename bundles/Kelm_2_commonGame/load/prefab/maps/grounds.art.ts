import type { Art } from "../../../../../art/hand/picture";

const plain = (color: string) => ({
  width: 1440,
  height: 1440,
  density: 0.1,
  atlas: "ground",
  svg: `<rect width="1440" height="1440" fill="${color}"/>`,
});

/** The chapters' grounds. */
const grounds: Art = {
  pictures: {
    grass: plain("#a9b57c"),
    earth: plain("#c4ad84"),
    forest: plain("#8fa276"),
    stone: plain("#b3a996"),
    camp: plain("#b99f78"),
  },
};

export default grounds;
