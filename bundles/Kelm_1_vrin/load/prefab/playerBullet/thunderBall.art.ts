import type { Art } from "../../../../../art/hand/picture";
import { at, dyed } from "../../../../../art/hand/strokes";
import { thunderBall } from "../../../../../art/icons/motifs";
import { centred } from "../../../../../art/strikes/picture";

const BLUE = `type="hueRotate" values="-50"`;

const rollingLightning: Art = {
  atlas: "thunderBall",
  pictures: {
    thunder_ball: centred(at(0, 0, 1.1, thunderBall), 150),
    thunder_ballBlue: centred(at(0, 0, 1.1, dyed(thunderBall, BLUE)), 150),
  },
};

export default rollingLightning;
