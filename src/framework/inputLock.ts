import { BEFORE_SCENE_LAUNCH, director } from "#engine";

const holders = new Set<object>();
/** Stands for all who write the flag themselves. */
const anybody = {};

/** Taps do nothing until this holder and all others have let go, or another scene begins. */
export function holdInput(holder: object): void {
  holders.add(holder);
}

export function releaseInput(holder: object): void {
  holders.delete(holder);
}

Object.defineProperty(globalThis, "isCanCtrl", {
  configurable: true,
  get: () => holders.size === 0,
  set: (isOpen: boolean) => (isOpen ? releaseInput : holdInput)(anybody),
});

director.on(BEFORE_SCENE_LAUNCH, () => holders.clear());
