import type { Art } from "../../../../../art/hand/picture";
import { icons } from "../../../../../art/icons/icon";
import { innerArts } from "../../../../../art/icons/inner-arts";
import { drops } from "../../../../../art/icons/items";
import { specialWeapons } from "../../../../../art/icons/special-weapons";
import { supremeArts } from "../../../../../art/icons/supreme-arts";
import { techniques } from "../../../../../art/icons/techniques";

const skills: Art = {
  pictures: {
    ...icons({ ...drops, ...innerArts, ...techniques }, "skills"),
    // nobody has these when a battle begins
    ...icons({ ...supremeArts, ...specialWeapons }, "supreme"),
  },
};

export default skills;
