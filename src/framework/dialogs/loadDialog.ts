import type { Prefab } from "#engine";
import { AssetLoader_Kelm } from "../assets/AssetLoader_Kelm";
import { holdInput, releaseInput } from "../inputLock";

/** Seconds after which a dialog that still isn't there counts as lost: nobody waits forever on a dead line. */
const PATIENCE = 20;

const requests = new Set<object>();

/** Taps are kept waiting for a dialog; a new scene would have let them go. */
export const isDialogComing = (): boolean => requests.size > 0 && !globalThis.isCanCtrl;

/**
 * Gets a dialog that opens as soon as it is there; null if it can't be had. Taps do nothing meanwhile: they would reach
 * what is about to be covered.
 */
export async function loadDialog(key: string): Promise<Prefab | null> {
  const request = { key };
  requests.add(request);
  holdInput(request);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<null>((giveUp) => {
    timer = setTimeout(giveUp, PATIENCE * 1000, null);
  });
  const prefab = await Promise.race([AssetLoader_Kelm.getPrefab(key), end]);
  clearTimeout(timer);
  requests.delete(request);
  releaseInput(request);
  return prefab;
}
