import type { Art, Picture } from "../../art/hand/picture";
import { board, knob, lightOfSlot, pointer, RADIUS, wonSlot } from "../../art/hud/wheel";

const round = (radius: number, svg: string): Picture => ({
  width: radius * 2,
  height: radius * 2,
  left: -radius,
  top: -radius,
  svg,
});

/** The wheel of a chest. What lies on it turns round its middle. */
const wheel: Art = {
  pictures: {
    // The left half; the other one is its reflection.
    "chest/wheel": { ...round(RADIUS + 6, board()), width: RADIUS + 6 },
    "chest/light": round(RADIUS, lightOfSlot()),
    "chest/won": round(RADIUS, wonSlot()),
    "chest/pointer": round(180, `<g transform="translate(0 ${-RADIUS * 0.27 + 12})">${pointer()}</g>`),
    "chest/knob": round(110, knob()),
  },
};

export default wheel;
