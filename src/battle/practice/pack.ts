import { assets } from "#engine";
import { bundleNames } from "../../data/assets/bundleNames";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BackpackUtils_Kelm as Pack } from "../../trial/BackpackUtils_Kelm";

export type Gear = readonly [type: number, lv: number];

/** Lets the hero fight with gear of the trial, by type and level, as far as a layer has brought it. */
export async function packFor(gear: readonly Gear[], layer = 1): Promise<void> {
  await assets.loadBundle(bundleNames.BN_Trial);
  Pack.resetForLayer(layer);
  for (const [i, [type, lv]] of gear.entries()) {
    const itemData = { id: i + 1, type, lv, gridData: Pack.itemToGridData(type), rowIndex: -99, colIndex: -99 };
    Data.backpackItemCompMap?.set(itemData.id, { itemData: { ...itemData, isFree: true } });
  }
  Pack.equipPack(Data.PlayerNode);
}
