import { type Label, stopTweens, tween } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";

/** Seconds in which the clock beats. */
const LAST = 10;
const INK = { calm: 0xfffaf0, last: 0xff6a4a };

/** On the clock of a battle that ends when its time is up. */
export function showTimeLeft(clock: Label, left = Data.lastTime): void {
  const isLast = left > 0 && left <= LAST;
  clock.text = StringUtils.Format_Time_mmss(left);
  clock.node.color = isLast ? INK.last : INK.calm;
  stopTweens(clock.node);
  clock.node.scale = 1;
  if (!isLast) return;
  clock.node.scale = 1.3;
  tween(clock.node).to(0.5, { scale: 1 }, "quadOut").start();
}
