import { Picture } from "#engine";

const CLOUDS = [
  [-420, -738, 1],
  [-230, -756, 1.2],
  [10, -746, 1],
  [240, -760, 1.3],
  [450, -740, 1],
  [-330, -822, 1.3],
  [-30, -830, 1.2],
  [300, -824, 1.4],
] as const;

/** A bank of clouds at night, so low that only tall phones see it. */
export const LowClouds = () => (
  <node name="lowClouds">
    {CLOUDS.map(([x, y, scale], i) => (
      <Picture frame="scenery/cloud" x={x} y={y} scale={scale} scaleX={i % 2 ? scale : -scale} color={0xa8c3cc} />
    ))}
  </node>
);
