import type { Key, SkeletonClip, SlotSource } from "#engine";

const HIDDEN: readonly Key<number>[] = [[0, 0]];

/**
 * For a figure that is something else in each clip: how much is seen of the slots that a clip shows, from 0 to 1. All others
 * are hidden.
 */
export const showing = (
  slots: readonly SlotSource[],
  shown: Readonly<Record<string, readonly Key<number>[]>>,
): SkeletonClip["slots"] => Object.fromEntries(slots.map(({ name }) => [name, { alpha: shown[name] ?? HIDDEN }]));

/** A bone that grows or shrinks as a whole. */
export const sized = (keys: readonly Key<number>[]) => ({ scaleX: keys, scaleY: keys });
