import type { EquipmentData } from "../../data/EquipmentData";
import { PlayerInfoUtils_Kelm } from "../PlayerInfoUtils_Kelm";

/** Order of pieces by what they add to the combat power, then by quality. */
export const bestFirst = (a: EquipmentData, b: EquipmentData): number =>
  PlayerInfoUtils_Kelm.getEquipmentScore(b) - PlayerInfoUtils_Kelm.getEquipmentScore(a) || b.quality - a.quality;
