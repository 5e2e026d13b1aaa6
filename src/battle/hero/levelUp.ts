import { GamingExpConfig_Kelm } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { laterInBattle } from "../laterInBattle";
import { SkillUtils_Kelm } from "./SkillUtils_Kelm";

/** Seconds in which the hero shines before his cards come. */
const SHINE = 1;

export function onIncreaseExp(amount: number): void {
  if (Data.isGameWin) return;
  Data.currExp += amount * Data.PlayerGamingInfo.expBonus;
  if (Data.currExp >= Data.currUpgradeNeedExp) Data.onPlayerLevelUp();
  Messages.onRefreshExpBarFillRange.executeDelegates(Data.currExp / Data.currUpgradeNeedExp, true);
}

/** Experience that leads to the next level. */
export function getUpgradeNeedExp(level: number): number {
  if (Data.isTrialMode) return trialUpgradeExp(level);
  return GamingExpConfig_Kelm[Math.min(GamingExpConfig_Kelm.length - 1, level)] ?? 0;
}

function trialUpgradeExp(level: number): number {
  if (level < 1) return 0;
  if (level <= 5) return 30 * level - 10;
  if (level <= 9) return 100 * level - 400;
  return level < 20 ? 500 : 1000;
}

export function onPlayerLevelUp(): void {
  if (Data.isPlayerOnLevelUpState) return;
  Messages.onPlayerEFStateChange_LevelUp.executeDelegates();
  Data.isPlayerOnLevelUpState = true;
  Messages.onLevelUp.executeDelegates();
  if (Data.isTrialMode) return;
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

/** Three different cards, one of them a weapon if possible. */
export function onGetRandomSkill(): number[] {
  const { SkillStateMap, WeaponIdArr, CommonSkillIdArr } = Data;
  const cards = [SkillUtils_Kelm.getRandomWeapon([], SkillStateMap, WeaponIdArr, CommonSkillIdArr)];
  while (cards.length < 3) {
    cards.push(SkillUtils_Kelm.getRandomSkillId(cards, SkillStateMap, WeaponIdArr, CommonSkillIdArr));
  }
  SkillUtils_Kelm.lastSelectSkill = -1;
  return RandomUtils.shuffle(cards);
}
