import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { RedPointIndex_Kelm } from "../../data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";

/** Writes down that a layer is won, and leads on to the next; true if the player has never been so high. */
export function challengeNextLayer(player: PlayerData_Kelm): boolean {
  player.failTrialCount = 0;
  player.passTrialLayer = Math.max(player.passTrialLayer, player.curTrialLayer);
  player.curTrialLayer = Math.min(player.curTrialLayer + 1, Config.TrialMaxLayer);
  ReportAnalyticsMag_Kelm.ins.onReport_trialHighestLevel(player.passTrialLayer);
  if (player.passTrialLayer <= player.maxTrialLayer) return false;
  player.maxTrialLayer = player.passTrialLayer;
  Messages.onShowRedPoint.executeDelegates(RedPointIndex_Kelm.TrialLayer);
  return true;
}
