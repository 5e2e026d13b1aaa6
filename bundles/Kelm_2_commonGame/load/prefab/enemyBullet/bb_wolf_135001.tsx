import { ClipPlayer, prefab, Sprite } from "#engine";
import { lookOf } from "../../../parts/looks";
import { Rushing } from "./parts/Rushing";

const [look, scale] = lookOf("normal/enemy_002");

/** One of a pack. */
export default prefab(
  <Rushing width={300} speed={1900}>
    <node name="wolf" anchorY={0} y={-100} scale={scale * 1.7}>
      <Sprite />
      <ClipPlayer clipSet={look} defaultClip="ani_walk" playOnLoad />
    </node>
  </Rushing>,
);
