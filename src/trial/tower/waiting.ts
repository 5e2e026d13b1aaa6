import { RedPointDesc_Kelm as Button, RedPointIndex_Kelm as Index } from "../../data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import { showDot } from "../../framework/messages/showDot";

/** Lights the dots of what the player can have for nothing. */
export function tellWhatWaits(player: PlayerData_Kelm): void {
  const layers = player.passTrialLayer - player.trialRewardRecord.length;
  showDot(Index.TrialLayer, layers > 0, layers);
  showDot(Button.Btn_Tower, player.trialCanReceiveCount > 0);
}
