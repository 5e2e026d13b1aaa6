import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { laterInBattle } from "../laterInBattle";
import { mode } from "../modes/modes";

/** Seconds in which the hero shines before his cards come. */
const SHINE = 1;

export function onIncreaseExp(amount: number): void {
  if (Data.isGameWin) return;
  Data.currExp += amount * Data.PlayerGamingInfo.expBonus;
  if (Data.currExp >= Data.currUpgradeNeedExp) Data.onPlayerLevelUp();
  Messages.onRefreshExpBarFillRange.executeDelegates(Data.currExp / Data.currUpgradeNeedExp, true);
}

/** Experience that leads to the next level. */
export const getUpgradeNeedExp = (level: number): number => mode().expOfLevel(level);

export function onPlayerLevelUp(): void {
  if (Data.isPlayerOnLevelUpState) return;
  Messages.onPlayerEFStateChange_LevelUp.executeDelegates();
  Data.isPlayerOnLevelUpState = true;
  Messages.onLevelUp.executeDelegates();
  if (!mode().hasSkills) return;
  Data.gamePauseState += 1;
  laterInBattle(SHINE, () => Messages.onShowSelectSkillView.executeDelegates());
}

/** What was gathered beyond the need stays. */
export function onPlayerLevelUpEnd(): void {
  Messages.onRotatingKnifeResetBulletAngle.executeDelegates();
  Data.isPlayerOnLevelUpState = false;
  Data.currExp -= Data.currUpgradeNeedExp;
  Data.currLv += 1;
  Messages.onRefreshExpLvLabel.executeDelegates(Data.currLv);
  Data.currUpgradeNeedExp = Data.getUpgradeNeedExp(Data.currLv);
  Messages.onRefreshExpBarFillRange.executeDelegates(0, false);
  ReportAnalyticsMag_Kelm.ins.onReport_firstGameLv(Data.currLv);
}

export const onGetRandomSkill = (): number[] => mode().cards();
