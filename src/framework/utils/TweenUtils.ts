import { type Label, tween } from "#engine";

export const TweenUtils = {
  /** Counts the number on a label from one value to another. */
  labelValueProxy(label: Label, duration: number, from: number, to: number, prefix = "", suffix = ""): void {
    const counter = { value: from };
    const counting = tween(counter).custom(duration, (k) => {
      if (!label.isValid) counting.stop();
      else label.text = prefix + Math.floor(from + (to - from) * k) + suffix;
    });
    counting.start();
  },
};
