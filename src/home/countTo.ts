import { type Label, stopTweens, tween } from "#engine";

/** Lets the number on a label run to a new value; an empty label shows it at once. */
export function countTo(label: Label, value: number, seconds = 0.3): void {
  const from = label.text === "" ? value : Number(label.text);
  stopTweens(label);
  tween(label)
    .custom(seconds, (k) => {
      label.text = String(Math.floor(from + (value - from) * k));
    })
    .start();
}
