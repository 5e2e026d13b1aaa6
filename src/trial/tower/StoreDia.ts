import type { TrialShopOffer } from "../../data/PlayerData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { counters } from "../../framework/items/counters";
import { updateItemValue } from "../../home/flyHome";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { buy } from "./deals";
import type { StoreCell } from "./StoreCell";
import { TowerDia } from "./TowerDia";

/** The pedlar takes pass tokens; every day he has other goods. */
export class StoreDia extends TowerDia {
  cells!: readonly StoreCell[];
  private uncover: (() => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    for (const cell of this.cells) cell.onTap((offer) => this.onBuy(offer, cell));
  }

  /** It has counters of its own. */
  override enter(): void {
    this.uncover ??= counters.cover();
    super.enter();
  }

  override onDisable(): void {
    this.uncover?.();
    this.uncover = null;
  }

  protected fill(): void {
    const { trialExchangeData } = LocalDataManager_Kelm.getInstance().playerData;
    this.cells.forEach((cell, i) => {
      cell.show(trialExchangeData[i]);
    });
  }

  private onBuy(offer: TrialShopOffer, cell: StoreCell): void {
    if (!buy(LocalDataManager_Kelm.getInstance().playerData, offer)) return;
    AudioMag.getInstance().click();
    cell.stamp();
    updateItemValue(cell.item.icon.node, offer.i, offer.c);
  }
}
