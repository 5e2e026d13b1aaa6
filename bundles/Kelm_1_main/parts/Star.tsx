import { Picture } from "#engine";
import { VideoIcon_LittleStar_Kelm } from "../../../src/menu/widgets/VideoIcon_LittleStar_Kelm";

/** Twinkles on a gift. */
export const Star = () => (
  <Picture name="star" frame="ui/spark" x={-24} y={36}>
    <VideoIcon_LittleStar_Kelm />
  </Picture>
);
