import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

/** Whether the player has won a stage of the normal chapters; both count from 1 here. */
export function hasPassed(chapter: number, stage: number): boolean {
  const records = LocalDataManager_Kelm.getInstance();
  const current = records.getHighestChapterId(0);
  return current + 1 > chapter || (current + 1 === chapter && records.getChapterProgress(0, current) >= stage);
}
