import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

const DAY = 24 * 60 * 60 * 1000;

/**
 * Midnights since one that the record remembers; negative if it is still to come. Days on which the clocks change count
 * as one, and so does the day on which somebody flies to another part of the world.
 */
export const daysSince = (midnight: number): number =>
  Math.round((LocalDataManager_Kelm.getInstance().today - midnight) / DAY);
