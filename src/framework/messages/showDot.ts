import { DelegateManager_Kelm as Messages } from "./DelegateManager_Kelm";

/** Lights a red dot of the menu or puts it out; the count tells how much waits there, where somebody counts. */
export function showDot(id: number, isLit: boolean, count = 0): void {
  (isLit ? Messages.onShowRedPoint : Messages.onHideRedPoint).executeDelegates(id, count);
}
