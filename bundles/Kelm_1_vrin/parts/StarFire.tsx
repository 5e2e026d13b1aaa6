import { ClipPlayer, type Node, Picture, type Ref } from "#engine";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const PICTURES = "load/prefab/playerBullet/";

const strike = {
  length: 0.35,
  tracks: [track("burst", "scale", 0.35, [0.3, 1.2, 0.9], "quadOut"), track("burst", "opacity", 0.35, [255, 255, 0])],
};

/** Place, size, and how high each flame is at four moments, as shares of its size. */
const flames = [
  [-62, 14, 0.6, [0.8, 1.15, 0.9, 0.8]],
  [52, 20, 0.68, [1.1, 0.8, 1, 1.1]],
  [-8, 8, 0.92, [0.95, 1.1, 0.8, 0.95]],
  [-42, -22, 0.56, [1.1, 0.85, 1.15, 1.1]],
  [38, -26, 0.64, [0.85, 1.1, 0.9, 0.85]],
] as const;

const flicker = {
  length: 0.45,
  loop: true,
  tracks: flames.map(([, , size, heights], i) =>
    track(
      `flame_${i}`,
      "scaleY",
      0.45,
      heights.map((height) => height * size),
    ),
  ),
};

interface Props {
  shadow: Ref<Node>;
  boom: Ref<ClipPlayer>;
  fire: Ref<Node>;
}

/** The shadow of a falling star, its end, and the fire that it leaves. */
export const StarFire = ({ shadow, boom, fire }: Props) => (
  <>
    <node name="shadow" ref={shadow}>
      <Picture frame={`${PICTURES}shade`} />
    </node>
    <node name="fire" ref={fire} opacity={0}>
      <ClipPlayer clips={{ flicker }} playOnLoad />
      <Picture frame={`${PICTURES}scorch`} />
      {flames.map(([x, y, size], i) => (
        <Picture name={`flame_${i}`} frame={`${PICTURES}flame`} x={x} y={y} scale={size} anchorY={0.07} />
      ))}
    </node>
    <node name="boom" opacity={0}>
      <ClipPlayer ref={boom} clips={{ strike }} />
      <Picture name="burst" frame={`${PICTURES}starfall`} y={30} />
    </node>
  </>
);
