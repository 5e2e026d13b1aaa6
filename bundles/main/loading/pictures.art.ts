import type { Picture } from "../../../art/hand/picture";
import { bars } from "../../../art/kit/bars";
import { boards } from "../../../art/kit/boards";
import { buttons } from "../../../art/kit/buttons";
import { firstSight, HEIGHT, logo, WIDTH } from "../../../art/scenery/first-sight";

/** Pieces of the kit that are needed before the kit is there. */
const early = Object.entries({ ...bars, ...boards, ...buttons }).filter(([name]) =>
  [
    "bar",
    "bar_gold",
    "plate",
    "board",
    "field_light",
    "btn_red",
    "btn_red_down",
    "btn_paper",
    "btn_paper_down",
  ].includes(name),
);

export default {
  pictures: {
    background: { svg: firstSight, width: WIDTH, height: HEIGHT, density: 1, atlas: "first-sight" },
    logo: { svg: logo, width: 480, height: 270, atlas: "first" },
    ...Object.fromEntries(early.map(([name, picture]): [string, Picture] => [name, { ...picture, atlas: "first" }])),
  },
};
