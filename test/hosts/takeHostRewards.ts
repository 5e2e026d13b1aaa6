import { LocalStorageUtils } from "../../src/framework/storage/LocalStorageUtils";
import { RewardState } from "../../src/hosts/features";

const { Taken } = RewardState;

/** Stores that the player has had everything today that his host offers: nothing there calls him any more. */
export function takeHostRewards(): void {
  const states = { todayShareState: Taken, favoriteState: Taken, sidebarState: Taken, shortcutState: Taken };
  LocalStorageUtils.setItem("Key_TTSDKDATA", JSON.stringify(states));
  LocalStorageUtils.setItem("Key_WXSDKDATA_MIRLU", JSON.stringify({ ...states, lastSaveTime: Date.now() }));
}
