import { type Clip, ClipPlayer, type Ref, Sprite } from "#engine";
import { track } from "../../../../parts/tracks";

const LENGTH = 0.4;
/** Of the blast in the picture. */
const DRAWN = 150;

const burst: Clip = {
  length: LENGTH,
  tracks: [
    track("smoke", "scale", LENGTH, [0.5, 1.3, 1.6], "quadOut"),
    track("smoke", "opacity", LENGTH, [0, 220, 0]),
    track("ring", "scale", LENGTH, [0.3, 0.75, 0.85], "quadOut"),
    track("ring", "opacity", LENGTH, [255, 200, 0]),
    track("blast", "scale", LENGTH, [0.5, 1.15, 1.1, 0.9], "quadOut"),
    track("blast", "opacity", LENGTH, [255, 255, 255, 0]),
  ],
};

/** Fire, smoke and a wave along the ground, for as long as it hurts. */
export const Burst = ({ ref, name, radius, y }: { ref: Ref<ClipPlayer>; name: string; radius: number; y?: number }) => (
  <node name={name} y={y} scale={radius / DRAWN}>
    <ClipPlayer ref={ref} clips={{ burst }} />
    {["smoke", "ring", "blast"].map((part) => (
      <node name={part}>
        <Sprite frame={`load/prefab/enemyBullet/${part}`} />
      </node>
    ))}
  </node>
);
