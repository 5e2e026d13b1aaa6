import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { composeHero } from "../hero/heroStats";
import { SkillUtils_Kelm } from "../hero/SkillUtils_Kelm";

/** What every battle begins with. */
const fresh = {
  isGaming: true,
  isGameWin: false,
  isLimitMoveRect: false,
  limitRectCenterPoint: null,
  notMovingTimer_once: 0,
  notMovingTimer_total: 0,
  currLv: 1,
  currExp: 0,
  timer: 0,
  wave: 0,
  shopRefreshTime: 0,
  enemyMoveSpeedBonus: 1,
  isPlayerOnLevelUpState: false,
  currKillEnemyCount: 0,
  currKillBossCount: 0,
  currPickUpCoinCount: 0,
  currPickUpAlchemyPulletCount: 0,
  currPickUpItemCount: 0,
  isRevived: false,
  playerInvulnerableTime: 0,
  StartWithBuffState_MagnetRange: false,
  StartWithBuffState_MoveSpeed: false,
  StartWithBuffState_Revive: false,
  StartWithBuffState_Revive_Timer: 0,
  isEquipRotatingKnife: false,
} satisfies Partial<typeof Data>;

export function onInitData(player: PlayerData_Kelm): void {
  Object.assign(Data, fresh);
  Data.currUpgradeNeedExp = Data.getUpgradeNeedExp(1);
  SkillUtils_Kelm.onInitEnableSkillArr();
  SkillUtils_Kelm.SkillCountLimit_Common = 6;
  SkillUtils_Kelm.SkillCountLimit_Weapon = 6;
  Data.CommonSkillIdArr = [];
  Data.WeaponIdArr = [];
  Data.SkillStateMap = new Map();
  Data.PlayerGamingInfo = composeHero(player);
  Data.PlayerMagnetRange = Data.PlayerGamingInfo.magnetRange ** 2;
  if (player.numAdventures < 1) ReportAnalyticsMag_Kelm.ins.onReport_firstGameLv(1);
}
