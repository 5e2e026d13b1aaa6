import { BEFORE_SCENE_LAUNCH, director } from "#engine";

const holders = new Set<object>();

/** Taps do nothing until this holder and all others have let go, or another scene begins. */
export function holdInput(holder: object): void {
  holders.add(holder);
}

export function releaseInput(holder: object): void {
  holders.delete(holder);
}

/** The same for so many seconds of real time. */
export function holdInputFor(seconds: number): void {
  const holder = {};
  holdInput(holder);
  setTimeout(releaseInput, seconds * 1000, holder);
}

/** Whoever writes the flag holds and releases as one more holder: he cannot open what others keep closed. */
Object.defineProperty(globalThis, "isCanCtrl", {
  configurable: true,
  get: () => holders.size === 0,
  set: (isOpen: boolean) => (isOpen ? releaseInput : holdInput)(globalThis),
});

director.on(BEFORE_SCENE_LAUNCH, () => holders.clear());
