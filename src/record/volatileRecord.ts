import { LocalStorageUtils } from "../framework/storage/LocalStorageUtils";
import { LocalDataManager_Kelm } from "./LocalDataManager_Kelm";

/** A new player's record for pages that only show the game: nothing of it reaches that of whoever plays here. */
export async function beginVolatileRecord(): Promise<LocalDataManager_Kelm> {
  LocalStorageUtils.storage = { getItem: () => null, setItem: () => {}, removeItem: () => {}, clear: () => {} };
  const records = LocalDataManager_Kelm.getInstance();
  await records.onLoadData();
  return records;
}
