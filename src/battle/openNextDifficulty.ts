import { DelegateManager_Kelm as Messages } from "../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";

/** Whoever has mastered a side mode may try it harder, and hears so the first time, as soon as he has eyes for it. */
export async function openNextDifficulty(
  mode: "standover" | "goldpig",
  mastered: number,
  isWatching?: Promise<void>,
): Promise<void> {
  const next = mastered + 1;
  const isNew = await LocalDataManager_Kelm.getInstance().setStandOverOrGoldPigMaxDifficulty(mode, next);
  await isWatching;
  if (isNew) Messages.onShowUIFloatText.executeDelegates(`难度${next}已开启！`);
}
