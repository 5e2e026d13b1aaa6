import { Align, Picture } from "#engine";
import { PainRim as Pain } from "../../../../src/battle/hud/PainRim";

/** Red all round the screen: the hero is in pain, or close to death. */
export const PainRim = () => (
  <Picture name="pain" frame="load/hud/pain">
    <Align target="screen" left={0} right={0} top={0} bottom={0} />
    <Pain />
  </Picture>
);
