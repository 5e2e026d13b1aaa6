/** Sets an entry of a list that may still be shorter. */
export function setAt<T>(list: T[], index: number, value: T, filler: T): void {
  while (list.length < index) list.push(filler);
  list[index] = value;
}
