import { afterEach, expect, test } from "vitest";
import { input, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { BackpackUtils_Kelm as Pack } from "../../src/trial/BackpackUtils_Kelm";
import type { SubItem_TempBackpackItem_BP_Kelm as Item } from "../../src/trial/packView/SubItem_TempBackpackItem_BP_Kelm";
import { Packing } from "./packing";

let packing: Packing;
afterEach(() => packing.close());

/** What items are worth: merging changes nothing about it. */
function worthOf(items: readonly Item[]): Record<string, number> {
  const worth: Record<string, number> = {};
  for (const { itemData } of items) worth[itemData.type] = (worth[itemData.type] ?? 0) + 2 ** (itemData.lv - 1);
  return worth;
}

/** The pack shows what the rules know, and each thing lies where it seems to lie. */
function checkPack(): void {
  const known = [...(Data.backpackItemCompMap?.values() ?? [])];
  expect(new Set(packing.packed)).toEqual(new Set(known));
  for (const { node, itemData } of packing.packed) {
    const { type, rowIndex: row, colIndex: col, gridData, id } = itemData;
    const [a, b] = [
      packing.cell(row, col),
      packing.cell(row + gridData.length - 1, col + (gridData[0] ?? []).length - 1),
    ];
    expect(node.worldX).toBeCloseTo((a.x + b.x) / 2);
    expect(node.worldY).toBeCloseTo((a.y + b.y) / 2);
    for (const [r, c] of Pack.cellsOf(type, row, col)) expect(Data.backpackGridStateArr?.[r]?.[c]).toBe(id);
  }
}

const CELLS = [0, 1, 2];
const pick = <T>(things: readonly T[]): T | undefined => things[Math.floor(Math.random() * things.length)];

/** Mostly over the pack, often between two cells. */
function anywhere(): Vec2 {
  if (Math.random() < 0.25) return { x: Math.random() * 640 - 320, y: -370 };
  return packing.cell(2 + Math.random() * CELLS.length, 1 + Math.random() * CELLS.length);
}

test("however fingers drag, slip and are called away, nothing is lost and nothing comes twice", async () => {
  packing = await Packing.begin(3);
  const all = () => worthOf([...packing.shelf, ...packing.packed, ...packing.held]);
  const anyGear = () => pick([...packing.shelf, ...packing.packed].filter((item) => !item.isPiece));
  const newShelf = async (finger: number) => {
    if (Data.globalData_BP) Data.globalData_BP.shopFreeRefreshTime = 1;
    const kept = worthOf([...packing.packed, ...packing.held]);
    await packing.tap("bottom/btnNode1/btn_refresh", finger);
    await packing.game.seconds(0.5);
    for (const [type, worth] of Object.entries(kept)) expect(all()[type]).toBeGreaterThanOrEqual(worth);
  };

  for (let turn = 0; turn < 200; turn++) {
    let before = all();
    const item = anyGear();
    if (item) await packing.lift(item);
    const second = anyGear();
    if (second && Math.random() < 0.4) await packing.lift(second, 1);
    for (let i = 0; i < 3; i++) await packing.carry(anywhere(), Math.random() < 0.8 ? 0 : 1);
    if (Math.random() < 0.1) input.releaseAll();
    if (Math.random() < 0.2) {
      await newShelf(2);
      before = all();
    }
    await packing.drop(anywhere());
    await packing.drop(anywhere(), 1);
    expect(packing.held).toEqual([]);
    expect(all()).toEqual(before);
    checkPack();
  }
});
