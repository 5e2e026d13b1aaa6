import type { Art } from "../../../../../art/hand/picture";
import { dragonBody, dragonHead, GOLDEN } from "../../../../../art/strikes/dragon";
import { centred } from "../../../../../art/strikes/picture";

const SIZE = 1.5;

const dragon: Art = {
  atlas: "dragon",
  pictures: {
    dragon_head: centred(`<g transform="scale(${SIZE})">${dragonHead(GOLDEN)}</g>`, 420, 340),
    dragon_body: { svg: dragonBody(GOLDEN, 130, 680), width: 130, height: 680, density: 0.6 },
  },
};

export default dragon;
