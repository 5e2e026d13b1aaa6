import { type Button, CLICK, type Node, type Touch } from "#engine";
import { AudioMag } from "../audio/AudioMag";
import "../inputLock";

/**
 * Which taps a button answers. What begins a battle, starts a video or spends something wants deliberate ones: not a
 * second tap at the same place, where the button has only just come.
 */
export type Taps = "every" | "deliberate";

export const counts = (touch: Touch | undefined, taps: Taps): boolean =>
  globalThis.isCanCtrl && !(taps === "deliberate" && touch?.isStray);

/**
 * Lets a button answer taps, as long as the game takes input. Components wire theirs once, in the load step: what is
 * switched off gets no taps.
 */
export function answerTaps(button: Node, act: () => void, owner: object, taps: Taps = "every"): void {
  const tap = (_: Button, touch?: Touch): void => {
    if (!counts(touch, taps)) return;
    AudioMag.getInstance().click();
    act.call(owner);
  };
  button.on(CLICK, tap, owner);
}
