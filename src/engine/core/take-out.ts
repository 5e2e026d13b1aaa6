/** Takes an item out of a list, if it is there. Unlike `splice` it leaves nothing behind for the collector. */
export function takeOut<T>(list: T[], item: T): void {
  const place = list.indexOf(item);
  if (place < 0) return;
  for (let i = place + 1; i < list.length; i++) list[i - 1] = list[i] as T;
  list.pop();
}
