import { Component } from "#engine";
import type { BackpackItem } from "../../data/BackpackItem";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";
import { type Way, ways } from "./ways";

/** Seconds; a dialog that opened the pack has closed by then. */
const QUICKLY = 0.5;

type Place = readonly [row: number, col: number];

/** Packs before every wave when nobody sits in front of the pack. */
export class Packer extends Component {
  way: Way = ways.whatever;

  override onEnable(): void {
    this.scheduleOnce(() => this.pack(), QUICKLY);
  }

  private pack(): void {
    this.takeShelf(true);
    this.emptyPurses();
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

  private emptyPurses(): void {
    const run = Data.globalData_BP;
    if (run) for (const { itemData } of packed()) if (itemData.type === 250) run.currCoinCount += 2 * itemData.lv;
  }

  private payForShelf(): boolean {
    const run = Data.globalData_BP;
    if (!run) return false;
    const price = Pack.priceOfShelf(run);
    if (run.currCoinCount < price) return false;
    if (price === 0) run.shopFreeRefreshTime--;
    run.currCoinCount -= price;
    return true;
  }

  private take(item: BackpackItem): void {
    if (Pack.isGridPiece(item.itemData.type)) extend(item);
    else if (!merge(item) && !layDown(item) && this.way.isThoughtful) this.arrangeAnew(item);
  }

  /** The best things first, as long as there is room; the others go, unless they were worth more together. */
  private arrangeAnew(item: BackpackItem): void {
    const before = packed().map((one) => ({ one, row: one.itemData.rowIndex, col: one.itemData.colIndex }));
    const worthOf = (items: readonly BackpackItem[]): number =>
      items.reduce((sum, { itemData }) => sum + this.way.worth(itemData), 0);
    const density = ({ itemData }: BackpackItem): number =>
      this.way.worth(itemData) / Pack.cellsOf(itemData.type, 0, 0).length;
    const worthBefore = worthOf(packed());
    const all = [...packed(), item].sort((a, b) => density(b) - density(a));
    for (const { one } of before) Pack.takeOutItem(one);
    for (const one of all) layDown(one);
    if (worthOf(packed()) > worthBefore) return;
    for (const one of packed()) Pack.takeOutItem(one);
    for (const { one, row, col } of before) Pack.putItem(one, row, col);
  }
}

const packed = (): BackpackItem[] => [...(Data.backpackItemCompMap?.values() ?? [])];

/** What has grown may find another one like it. */
function merge(item: BackpackItem): boolean {
  const partner = packed().find((other) => Pack.mergeItems(item, other));
  if (partner) merge(partner);
  return partner !== undefined;
}

/** Where nothing has to make room for it, beside as many others as can be. */
function layDown(item: BackpackItem): boolean {
  const { id, type } = item.itemData;
  const grid = Data.backpackGridStateArr ?? [];
  const neighbours = ([row, col]: Place): number => Pack.getSXZYItemIdArr(grid, row, col, id, type).length;
  const [best] = Pack.freePlaces(grid, type).sort((a, b) => neighbours(b) - neighbours(a));
  return best !== undefined && Pack.putItem(item, ...best) !== null;
}

function extend(piece: BackpackItem): void {
  for (const place of Pack.freePlaces(Data.backpackGridStateArr ?? [], piece.itemData.type)) {
    Pack.putItem(piece, ...place);
    if (Pack.joinGridPieces().length === 0) return;
  }
}
