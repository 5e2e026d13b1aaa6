import { type Clip, type ClipField, ClipPlayer, type Key, Picture, type ClipPlayer as Player, type Ref } from "#engine";

const PICTURES = "load/prefab/playerBullet/";

const track = (node: string, field: ClipField, ...keys: Key<number | string | boolean>[]) => ({ node, field, keys });

/** It flickers twice, bursts on the ground, and leaves ash. */
const strike: Clip = {
  length: 0.47,
  tracks: [
    track(
      "bolt",
      "frame",
      [0, `${PICTURES}bolt_1`],
      [0.07, `${PICTURES}bolt_2`, "step"],
      [0.14, `${PICTURES}bolt_1`, "step"],
    ),
    track("bolt", "scaleX", [0, 0.3], [0.04, 1.25, "quadOut"], [0.2, 0.5], [0.28, 0.1]),
    track("bolt", "opacity", [0, 255], [0.16, 255], [0.28, 0]),
    track("thunder", "scale", [0, 0.2], [0.03, 0.2, "step"], [0.1, 1.1, "quadOut"], [0.28, 0.7]),
    track("thunder", "opacity", [0, 255], [0.16, 255], [0.3, 0]),
    track("shock", "scale", [0, 0.3], [0.03, 0.3, "step"], [0.3, 1.15, "quadOut"]),
    track("shock", "opacity", [0, 0], [0.03, 255, "step"], [0.3, 0]),
    track("ash", "opacity", [0, 0], [0.06, 0, "step"], [0.12, 190], [0.32, 190], [0.47, 0]),
  ],
};

/** The looks of a bolt that strikes its node's origin. */
export function Bolt({ anim }: { anim: Ref<Player> }) {
  return (
    <>
      <ClipPlayer ref={anim} clips={{ strike }} />
      <Picture name="ash" frame={`${PICTURES}ash`} />
      <Picture name="shock" frame={`${PICTURES}shock`} y={8} />
      <Picture name="thunder" frame={`${PICTURES}thunder`} y={26} />
      <Picture name="bolt" frame={`${PICTURES}bolt_1`} anchorY={0.0125} />
    </>
  );
}
