import { LocalStorageUtils } from "../../framework/storage/LocalStorageUtils";

/** The blank belongs to it. */
const KEY = "lvQuorl_ highestrecord";

/** Best times by level; whatever else is found there counts as none. */
function read(): unknown[] {
  try {
    const times: unknown = JSON.parse(LocalStorageUtils.storage.getItem(KEY) ?? "[]");
    return Array.isArray(times) ? times : [];
  } catch {
    return [];
  }
}

/** The fewest whole seconds in which a level has ever ended, with this run. */
export function recordTime(level: number, gametime: number): number {
  const times = read();
  const [old, seconds] = [times[level], Math.floor(gametime)];
  const best = typeof old === "number" && old > 0 ? Math.min(old, seconds) : seconds;
  times[level] = best;
  try {
    LocalStorageUtils.storage.setItem(KEY, JSON.stringify(times));
  } catch (error) {
    console.error("最佳时间无法保存", error);
  }
  return best;
}
