import type { ClipField, ClipTrack, Key, KeyEase } from "#engine";

/** Lets a field of a node run through some values, all the same time apart. */
export const track = (
  node: string,
  field: ClipField,
  seconds: number,
  values: readonly (number | boolean)[],
  ease?: KeyEase,
): ClipTrack => ({
  node,
  field,
  keys: values.map((value, i) => [(seconds * i) / Math.max(1, values.length - 1), value, ease]),
});

/** Lets a field of a node run through values that each have their own time. */
export const keyed = (node: string, field: ClipField, ...keys: Key<number | string | boolean>[]): ClipTrack => ({
  node,
  field,
  keys,
});
