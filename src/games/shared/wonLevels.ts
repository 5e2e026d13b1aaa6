import { MorePlayDataMap } from "../../data/MorePlayDataMap";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** A game knows its place in the catalogue, under whose key its progress is kept. */
const keyOf = (place: number): string => [...MorePlayDataMap.keys()][place] ?? "";

/** How many levels of a game the player has won, one after the other. */
export const countWon = (place: number): number =>
  LocalDataManager_Kelm.getInstance().getMorePlayProgress(keyOf(place)) ?? 0;

/** He has won so many of them, or more before. */
export const noteWon = (place: number, levels: number): void =>
  LocalDataManager_Kelm.getInstance().setMorePlayProgress(keyOf(place), levels);
