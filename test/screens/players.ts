import { seedDice } from "#engine/time/fake-clock";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { SkillConfigMap } from "../../src/data/skills/SkillConfigMap";
import { hasPassed } from "../../src/home/hasPassed";
import { EquipmentUtils_Kelm } from "../../src/progression/equipment/EquipmentUtils_Kelm";
import { LocalDataManager_Kelm } from "../../src/record/LocalDataManager_Kelm";

/** Chapters and days that are behind a player, and how much he has of everything. */
function livesSince(player: PlayerData_Kelm, days: number, chapters: number, wealth: number): void {
  const since = new Date().setHours(0, 0, 0, 0) - days * 86_400_000;
  player.highestChapterId_normal = chapters;
  player.chapterProgress_normal = Array(chapters + 1).fill(3);
  player.isGuideBackpack = true;
  player.lastQuestTime = player.lastWeeklyActivationTime = Date.now();
  player.dailyQuestIds = [4, 5, 6, 8, 7, 1, 2, 3];
  // the market's goods are the same, whatever is thrown before he comes there
  seedDice(1);
  LocalDataManager_Kelm.getInstance().onTryRefreshShiFangData();
  player.beginnerGiftSatrtTime = player.weaponsign_time = since;
  for (let id = Item.c_coin; id <= Item.c_goldPig; id++) player.item_addCountById(id, wealth);
  for (let id = 201; id < 226; id++) player.item_addCountById(Item.RandomGongFaFragment + id, wealth);
}

export const CLAIMER = "somebody with much to claim";

/** Whom the game shows most of what it can show. */
export const players = {
  "a beginner without a coin"(player) {
    livesSince(player, 0, 1, 0);
    // he has still to come to the chapters that teach the others
    player.gongfa_idArr = player.gongfa_idArr.filter((id) => {
      const [chapter = 1, stage = 1] = SkillConfigMap.get(id)?.unlockChapter ?? [];
      return hasPassed(chapter, stage);
    });
    player.gongfa_lvArr.length = player.gongfa_idArr.length;
  },
  [CLAIMER](player) {
    livesSince(player, 3, 9, 2000);
    player.lv = 20;
    player.dailyQuestTargetProgress = Array(13).fill(5000);
    player.dailyActivation = 60;
    player.weeklyActivation = 300;
    player.dailyActivationRewardRecord = player.weeklyActivationRewardRecord = 1;
    player.lastExploreTime = Date.now() - 12_300_000;
    player.beginnerGiftState = [true];
    player.beginnerQuestState = 9;
    player.xiuXianData = [53, 21_360, 3, 0, 0];
    player.isUnlockKnifeDurability = true;
    player.westSwim_Player = true;
    player.westSwim_PassArr = [true, true, false, false];
    player.westSwim_BoxArr = [2, 1, 0, 0];
    player.westSwim_useGongFa = [205];
    player.specialWeapon_stateArr = [600, 0];
    player.gongfa_lvArr = player.gongfa_idArr.map((_, i) => i % 6);
  },
  "somebody who has all"(player) {
    livesSince(player, 20, 14, 1_000_000);
    player.lv = 60;
    player.equipmentDataArr = player.equipmentDataArr.map((_, type) => {
      const infoTypeArr = EquipmentUtils_Kelm.getEquipmentInfoTypeArr(type);
      return { type, quality: 5, lv: 60, infoTypeArr, infoValueArr: infoTypeArr.map(() => 9999) };
    });
    player.chapterRewardState_normal = Array(15).fill(1);
    player.receivedQuestIds = player.dailyQuestIds;
    player.dailyQuestTargetProgress = Array(13).fill(90_000);
    player.dailyActivation = 100;
    player.weeklyActivation = 600;
    player.dailyActivationRewardRecord = player.weeklyActivationRewardRecord = 31;
    player.beginnerGiftState = Array(7).fill(true);
    player.last10SummonTime = player.lastFreeDailyGift = player.lastFreeQuickExplore = Date.now();
    player.thePassRewardRecord = Array.from({ length: 4 }, () => Array(60).fill(3));
    player.xiuXianData = [300, 0, 0, 0, 0];
    player.westSwim_Player = true;
    player.westSwim_lvArr = 60;
    player.westSwim_PassArr = Array(4).fill(true);
    player.westSwim_BoxArr = Array(4).fill(2);
    player.specialWeapon_lvArr = [30, 30];
    player.specialWeapon_stateArr = [900, 900];
    player.specialWeapon_currEquipId = 0;
    player.gongfa_lvArr = player.gongfa_idArr.map(() => 30);
    player.gongfa_sealArr = [203];
  },
} satisfies Readonly<Record<string, (player: PlayerData_Kelm) => void>>;
