import { frames } from "../../../../../../art/figures/bake";
import { powderImp } from "../../../../../../art/figures/looks/powder-imp";
import { ARENA_DENSITY, type Art, type Picture } from "../../../../../../art/hand/picture";
import { glow, starPath } from "../../../../../../art/hand/strokes";

const { pictures, clips }: Art = frames("enemy_027", powderImp, { ani_walk: "walk", ani_skill_sf: "strike" });

/** At the end of his fuse, once it burns. */
const spark: Picture = {
  width: 80,
  height: 80,
  left: -40,
  top: -40,
  density: ARENA_DENSITY,
  atlas: "enemy_027",
  svg:
    `${glow(0, 0, 38, 38, "#ff7a2a", 0.8)}<path d="${starPath(7, 25, 11)}" fill="#ff9a2e"/>` +
    `<path d="${starPath(7, 14, 7)}" fill="#fff2c4"/>`,
};

export default { pictures: { ...pictures, "enemy_027/spark": spark }, clips } satisfies Art;
