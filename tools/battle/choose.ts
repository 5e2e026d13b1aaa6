/** Those that were asked for, or the usual ones. Whoever asks for another hears which there are. */
export function choose<T>(what: string, wanted: readonly T[], all: readonly T[], usual = all): readonly T[] {
  const strange = wanted.filter((one) => !all.includes(one));
  if (strange.length > 0) throw new Error(`There is no ${what} ${strange.join(", ")}, only ${all.join(", ")}`);
  return wanted.length > 0 ? wanted : usual;
}
