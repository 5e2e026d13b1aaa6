import { dropCoins } from "./dropCoins";
import { RhythmicEffect } from "./RhythmicEffect";

/** Coins fall out of a pig in a steady rhythm. */
export class LoopDropGoldEffect_Kelm extends RhythmicEffect<[interval: number, count: number]> {
  /** Coins at a time. */
  count = 0;

  override immediately(interval: number, count: number): void {
    this.begin(interval);
    this.count = count;
  }

  protected override onBeat(): void {
    dropCoins(this.gasCom, this.count);
  }
}
