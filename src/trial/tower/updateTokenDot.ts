import { RedPointDesc_Kelm } from "../../data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import { showDot } from "../../framework/messages/showDot";

/** Lights a dot as long as there are pass tokens for nothing. */
export function updateTokenDot(player: PlayerData_Kelm): void {
  showDot(RedPointDesc_Kelm.Btn_Tower, player.trialCanReceiveCount > 0);
}
