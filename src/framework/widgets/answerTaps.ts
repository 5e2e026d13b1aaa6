import { CLICK, type Node } from "#engine";
import { AudioMag } from "../audio/AudioMag";
import "../inputLock";

/** Lets a button answer every tap, as long as the game takes input; `offTarget` with its owner ends it. */
export function answerTaps(button: Node, act: () => void, owner: object): void {
  const tap = (): void => {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    act.call(owner);
  };
  button.on(CLICK, tap, owner);
}
