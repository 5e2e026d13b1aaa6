import { C } from "../../art/hand/tokens";
import { piece, shape } from "../../art/kit/piece";

const gloss = `<path d="M46 16H106" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".6"/>`;

export default {
  atlas: "openBox",
  pictures: {
    /** From the worn piece down to the new one. */
    onward: piece(
      152,
      100,
      shape("M36 6H116V34H146L76 92L6 34H36Z", "url(#gold)", { width: 6, stroke: C.ink }) + gloss,
    ),
  },
};
