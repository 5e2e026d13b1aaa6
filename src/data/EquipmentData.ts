import type { InfoType_Kelm } from "./Enums_Kelm";

/** One piece of equipment, worn or just found. */
export class EquipmentData {
  /** Slot: 0 weapon, 1 top, 2 trousers, 3 ring, 4 pendant, 5 shoes. */
  type = 0;
  /** Tier, 0 to 5. */
  quality = 0;
  lv = 1;
  /** The slot's two attributes, and below their values in the same order. */
  infoTypeArr: InfoType_Kelm[] = [];
  infoValueArr: number[] = [];
}
