import type { Art } from "../../../../../art/hand/picture";
import { C } from "../../../../../art/hand/tokens";

/** What is left of the fallen: a splash of ink on the ground. */
const blot: Art = {
  atlas: "battle",
  pictures: {
    blot: {
      width: 150,
      height: 70,
      left: -75,
      top: -35,
      density: 0.7,
      svg:
        `<g fill="${C.ink}" opacity=".62"><path d="M-46 2C-58 -10 -34 -18 -26 -15C-22 -28 2 -25 6 -18C18 -28 38 -20 36 -11C54 -12 58 6 42 9C44 20 20 24 10 17C0 27 -22 24 -22 15C-36 19 -50 12 -46 2Z"/>` +
        `<ellipse cx="-62" cy="-7" rx="7" ry="4"/><ellipse cx="61" cy="-13" rx="6" ry="3.4"/><ellipse cx="53" cy="21" rx="8" ry="4"/><ellipse cx="-43" cy="23" rx="5" ry="3"/><ellipse cx="-9" cy="-31" rx="4" ry="2.4"/><ellipse cx="67" cy="5" rx="3" ry="2"/></g>`,
    },
  },
};

export default blot;
