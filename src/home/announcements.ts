import { BEFORE_SCENE_LAUNCH, director } from "#engine";
import { GamingData_Kelm } from "../data/GamingData_Kelm";

/** Seconds in which the player sees the menu between two dialogs that open by themselves. */
const BREATH = 0.8;
/** So many of them are enough on one way home; then the player is left in peace. */
const ENOUGH = 2;

const waiting: (() => void)[] = [];
let quiet = 0;
let told = 0;

director.on(BEFORE_SCENE_LAUNCH, () => {
  waiting.length = 0;
  quiet = 0;
  told = 0;
});

/**
 * For a dialog that opens by itself: it comes after the cards that tell of something new, one at a time. If there were
 * enough already, it doesn't come: what it tells must wait behind a dot, or be announced again on the next way home.
 */
export function announce(open: () => void): void {
  waiting.push(open);
}

/** Looks whether the player has nothing else before him. */
export function tellNext(dt: number): void {
  const { disState, isGuideBox, isOpeningBox } = GamingData_Kelm;
  const isBusy = disState > 0 || isGuideBox || isOpeningBox || !globalThis.isCanCtrl;
  quiet = isBusy ? 0 : quiet + dt;
  if (quiet < BREATH || told >= ENOUGH) return;
  quiet = 0;
  const open = waiting.shift();
  if (open) tellAtOnce(open);
}

/** Opens a dialog by itself without waiting. One that has nothing to say, or finds another one open, doesn't count. */
export function tellAtOnce(open: () => void): void {
  const before = GamingData_Kelm.disState;
  open();
  if (GamingData_Kelm.disState > before) told++;
}
