import { Picture, prefab } from "#engine";
import { VideoDropItem_Chichen_Kelm } from "../../../../../src/battle/arena/drops/VideoDropItem_Chichen_Kelm";

export default prefab(
  <node>
    <VideoDropItem_Chichen_Kelm />
    <Picture frame="load/prefab/dropItem/chicken" />
    <Picture frame="ui/film" x={44} y={40} scale={0.8} />
  </node>,
);
