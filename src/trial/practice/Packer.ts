import { Component } from "#engine";
import type { BackpackItem, BackpackItemData } from "../../data/BackpackItem";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";

/** Seconds; a dialog that opened the pack has closed by then. */
const QUICKLY = 0.5;

/** Packs before every wave when nobody sits in front of the pack, and takes what comes. */
export class Packer extends Component {
  override onEnable(): void {
    this.scheduleOnce(() => this.pack(), QUICKLY);
  }

  private pack(): void {
    this.takeShelf(true);
    while (this.payForShelf()) this.takeShelf(false);
    this.node.active = false;
    Data.gamePauseState -= 1;
    Messages.onStartBattle.executeDelegates(Data.wave);
  }

  /** Whatever finds no place is gone with the shelf. */
  private takeShelf(isFirst: boolean): void {
    const run = Data.globalData_BP;
    if (!run) return;
    const count = run.baseShopRefreshItemCount + (isFirst ? run.shopRefreshItemCountBonus : 0);
    const shelf = Pack.getTempItemDataArr(Data.shopRefreshTime++, count, false, run.lv2ItemProBonus);
    for (const itemData of shelf) if (itemData.isFree) this.take({ itemData });
  }

  private payForShelf(): boolean {
    const run = Data.globalData_BP;
    if (!run) return false;
    if (run.shopFreeRefreshTime > 0) {
      run.shopFreeRefreshTime--;
      return true;
    }
    const price = Math.ceil(run.baseShopRefreshCost * (1 + run.shopRefreshCostBonus));
    if (run.currCoinCount < price) return false;
    run.currCoinCount -= price;
    return true;
  }

  private take(item: BackpackItem): void {
    if (this.merge(item)) return;
    if (Pack.isGridPiece(item.itemData.type)) this.extend(item);
    else this.layDown(item);
  }

  /** What has grown may find another one like it. */
  private merge(item: BackpackItem): boolean {
    const partner = [...(Data.backpackItemCompMap?.values() ?? [])].find((other) => Pack.mergeItems(item, other));
    if (partner) this.merge(partner);
    return partner !== undefined;
  }

  private layDown(item: BackpackItem): boolean {
    return this.places(item.itemData).some(([row, col]) => {
      const displaced = Pack.putItem(item, row, col);
      return displaced !== null;
    });
  }

  /** Where nothing has to make room for it. */
  private places({ type }: BackpackItemData): [row: number, col: number][] {
    const grid = Data.backpackGridStateArr ?? [];
    return grid.flatMap((line, row) =>
      line.flatMap((_, col): [number, number][] => {
        const isFree = Pack.cellsOf(type, row, col).every(([r, c]) => (grid[r]?.[c] ?? 1) <= 0);
        return isFree && Pack.canLie(grid, type, row, col) ? [[row, col]] : [];
      }),
    );
  }

  private extend(piece: BackpackItem): void {
    for (const [row, col] of this.places(piece.itemData)) {
      Pack.putItem(piece, row, col);
      if (Pack.joinGridPieces().length === 0) return;
    }
  }
}
