import type { SkeletonSource } from "#engine";
import type { Art } from "../../../../../../art/hand/picture";
import { effectOf, type Moving } from "../../../../../Kelm_2_commonGame/parts/effectArt";

const EFFECTS = "load/prefab/ef/";
const around = (part: (angle: number) => Moving): Moving[] => Array.from({ length: 8 }, (_, i) => part(i * 45));

const orb = effectOf(
  "idle",
  0.4,
  [
    { frame: `${EFFECTS}flash_ice`, turn: [0, 90], scale: [0.9, 1.1, 0.9] },
    ...around((angle) => ({ frame: `${EFFECTS}crystal`, angle, far: [74, 74], turn: [-90, -90], scale: [1.5, 1.5] })),
    { frame: `${EFFECTS}ring_ice`, scale: [0.9, 1, 0.9] },
  ],
  true,
);
const burst = effectOf("boom", 0.53, [
  { frame: `${EFFECTS}flash_ice`, turn: [0, 90], scale: [1, 2.4], alpha: [1, 0.9, 0] },
  ...around((angle) => ({
    frame: `${EFFECTS}crystal`,
    angle,
    far: [74, 260],
    turn: [-90, -90],
    scale: [1.5, 0.6],
    alpha: [1, 1, 0],
  })),
  { frame: `${EFFECTS}ring_ice`, scale: [1, 3.4], alpha: [1, 0] },
]);

/** An orb of frost, and its burst, of the same parts. */
const frostbolt: SkeletonSource = { ...orb, clips: { ...orb.clips, ...burst.clips } };

const art: Art = { skeletons: { super_frostbolt: frostbolt } };

export default art;
