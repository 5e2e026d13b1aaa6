import { IEffect } from "../../abilities/IEffect";
import { dropCoins } from "./dropCoins";

/** Coins burst out of a pig, once. */
export class DropGoldEffect_Kelm extends IEffect<[count: number]> {
  override immediately(count: number): void {
    dropCoins(this.gasCom, count);
    this.gasCom.removeEffect(DropGoldEffect_Kelm);
  }

  override duration(): void {}

  override reset(): void {}
}
