import type { ClipField, ClipTrack, KeyEase } from "#engine";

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
