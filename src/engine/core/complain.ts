const known = new Set<string>();

/** Names a fault in what the game is made of, once, however often it comes up; the game goes on without the part. */
export function complain(fault: string): void {
  if (known.has(fault)) return;
  known.add(fault);
  console.error(fault);
}

/** Does something without which the game can go on; nothing comes of it where it fails. */
export function survive<T>(act: () => T): T | undefined {
  try {
    return act();
  } catch (error) {
    complain(String(error));
    return undefined;
  }
}
