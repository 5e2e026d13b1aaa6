import type { Art } from "../../../art/hand/picture";
import { boards } from "../../../art/kit/boards";
import { buttons } from "../../../art/kit/buttons";
import { marks } from "../../../art/kit/marks";
import { ribbons } from "../../../art/kit/ribbons";

const kit = { ...boards, ...buttons, ...ribbons, ...marks };
const early = [
  "board",
  "grain",
  "field_light",
  "plain",
  "ribbon",
  "petal",
  "btn_red",
  "btn_red_down",
  "btn_paper",
  "btn_paper_down",
];

/** Pieces of the kit that are needed before the kit is there, under the names that they have in it. */
export default {
  pictures: Object.fromEntries(
    Object.entries(kit)
      .filter(([name]) => early.includes(name))
      .map(([name, picture]) => [name, { ...picture, atlas: "first" }]),
  ),
} satisfies Art;
