import { glow } from "../hand/strokes";
import { cloud, crane, landscape } from "./landscape";
import { bamboo, lantern, pagoda, pine, rock } from "./props";

export const WIDTH = 1920;
export const HEIGHT = 1080;

/** The valley round the game on broad screens: so dark that the game is seen first, and hidden in its middle. */
export const valley = [
  landscape(WIDTH, HEIGHT, "night", { seed: 26, horizon: 0.84, sun: [0.13, 0.22, 66] }),
  crane(330, 400, 0.6),
  crane(404, 360, 0.4),
  pagoda(1590, 890, 1.1, "#8a3a34"),
  cloud(1540, 910, 1.2),
  cloud(1690, 930, 1.4, -1),
  rock(90, 1100, 3.4, "#55626e"),
  pine(130, 1000, 1.7),
  rock(350, 1110, 2, "#4a5662"),
  bamboo(1850, 1110, 2, 4),
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="#141c33" opacity=".52"/>`,
  lantern(330, 1060, 1.3),
  glow(330, 1000, 190, 190, "#ffb45a", 0.5),
].join("");
