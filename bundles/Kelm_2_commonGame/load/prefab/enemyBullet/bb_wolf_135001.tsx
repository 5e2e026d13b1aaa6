import { ClipPlayer, prefab, Sprite } from "#engine";
import { Rushing } from "./parts/Rushing";

/** One of a pack. */
export default prefab(
  <Rushing width={300} speed={1900}>
    <node name="wolf" anchorY={0} y={-100} scale={1.7}>
      <Sprite />
      <ClipPlayer clipSet="load/prefab/enemy/normal/enemy_002" defaultClip="ani_walk" playOnLoad />
    </node>
  </Rushing>,
);
