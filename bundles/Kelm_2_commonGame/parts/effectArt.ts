import type { BoneKeys, Key, SkeletonClip, SkeletonSource } from "#engine";

/** A picture that comes, moves and goes. Every list of values is run through evenly in its time. */
export interface Moving {
  frame: string;
  x?: number;
  y?: number;
  /** Its own turn, in degrees, and the direction in which it flies. */
  angle?: number;
  /** Units on its way. */
  far?: readonly number[];
  /** Degrees on top of its own turn. */
  turn?: readonly number[];
  scale?: readonly number[];
  /** From 0 to 1. */
  alpha?: readonly number[];
  /** Shares of the whole time at which it comes and is gone. */
  from?: number;
  until?: number;
  isAdditive?: boolean;
}

/** An effect as a figure that plays one clip. */
export function effectOf(clip: string, length: number, parts: readonly Moving[], loop = false): SkeletonSource {
  const bones: NonNullable<SkeletonClip["bones"]> = {};
  const slots: NonNullable<SkeletonClip["slots"]> = {};
  parts.forEach((part, i) => {
    const { angle = 0, from = 0, until = 1, far, turn, scale, alpha } = part;
    const run = (values?: readonly number[], factor = 1): readonly Key<number>[] | undefined =>
      values?.map((value, at): Key<number> => {
        const share = from + ((until - from) * at) / Math.max(1, values.length - 1);
        return [share * length, value * factor, at > 0 ? "quadOut" : "step"];
      });
    const radians = (angle * Math.PI) / 180;
    const keys = {
      dx: run(far, Math.cos(radians)),
      dy: run(far, Math.sin(radians)),
      angle: run(turn),
      scaleX: run(scale),
      scaleY: run(scale),
    };
    bones[`part_${i}`] = Object.fromEntries(Object.entries(keys).filter(([, values]) => values)) as BoneKeys;
    const seen = run(alpha) ?? [];
    slots[`part_${i}`] = { alpha: [...(from > 0 ? [[0, 0, "step"] as const] : []), ...seen] };
  });
  return {
    width: 0,
    height: 0,
    bones: parts.map(({ x = 0, y = 0, angle = 0 }, i) => ({ name: `part_${i}`, x, y, angle })),
    slots: parts.map(({ frame, isAdditive }, i) => ({ name: `part_${i}`, bone: `part_${i}`, frame, isAdditive })),
    clips: { [clip]: { length, loop, bones, slots } },
  };
}
