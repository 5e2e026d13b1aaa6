/** Milliseconds for which nobody minds to wait. */
const PATIENCE = 400;

/** Waits for something; the player is told of it only when it takes long. */
export async function patiently<T>(work: Promise<T>, text: string): Promise<T> {
  let isTold = false;
  const telling = setTimeout(() => {
    isTold = true;
    globalThis.waitingStartFunc?.(text, true);
  }, PATIENCE);
  try {
    return await work;
  } finally {
    clearTimeout(telling);
    if (isTold) globalThis.waitingEndFunc?.();
  }
}
