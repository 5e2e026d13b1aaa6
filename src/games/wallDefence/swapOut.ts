/** Takes an item out of a list in which the order means nothing: the last one gets its place. */
export function swapOut<T>(list: T[], item: T): void {
  const place = list.indexOf(item);
  if (place < 0) return;
  list[place] = list[list.length - 1] as T;
  list.pop();
}
