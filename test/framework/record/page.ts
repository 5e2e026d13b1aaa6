import { LocalDataManager_Kelm } from "../../../src/framework/record/LocalDataManager_Kelm";
import { type KeyValueStorage, LocalStorageUtils } from "../../../src/framework/storage/LocalStorageUtils";

export const KEY = "Kelm_OrbitArmData";

/** A host's storage with room for so many characters. */
export class SmallStorage implements KeyValueStorage {
  readonly entries = new Map<string, string>();
  room = Number.POSITIVE_INFINITY;

  getItem(key: string): string | null {
    return this.entries.get(key) ?? null;
  }

  setItem(key: string, text: string): void {
    const others = [...this.entries].filter(([other]) => other !== key);
    const used = others.reduce((sum, [, other]) => sum + other.length, 0);
    if (used + text.length > this.room) throw new Error("QuotaExceededError");
    this.entries.set(key, text);
  }

  removeItem(key: string): void {
    this.entries.delete(key);
  }

  clear(): void {
    this.entries.clear();
  }
}

export function useStorage(): SmallStorage {
  const storage = new SmallStorage();
  LocalStorageUtils.storage = storage;
  return storage;
}

/** Opens the game on a new page: nothing is left of an earlier one but what was stored. */
export async function openPage(stored?: object | string): Promise<LocalDataManager_Kelm> {
  if (stored) LocalStorageUtils.storage.setItem(KEY, typeof stored === "string" ? stored : JSON.stringify(stored));
  Reflect.set(LocalDataManager_Kelm, "_instance", null);
  const records = LocalDataManager_Kelm.getInstance();
  await records.onLoadData();
  return records;
}

export function storedRecord(): Record<string, unknown> {
  return JSON.parse(LocalStorageUtils.storage.getItem(KEY) ?? "{}");
}
