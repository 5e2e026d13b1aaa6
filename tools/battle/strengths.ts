import type { Place } from "../../src/battle/practice/practice";
import { ChapterConfig, Config_Kelm, NormalExpConfig_Kelm, SkillConfigMap } from "../../src/data/Config_Kelm";
import type { EquipmentData } from "../../src/data/EquipmentData";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { EquipmentUtils_Kelm } from "../../src/progression/equipment/EquipmentUtils_Kelm";
import { PlayerInfoUtils_Kelm } from "../../src/progression/PlayerInfoUtils_Kelm";
import { LocalDataManager_Kelm } from "../../src/record/LocalDataManager_Kelm";

/**
 * Boxes of equipment that a player has opened when he comes to each stage, and for which it is made: ten from a gift,
 * the others with the keys of his battles, one lost and one won on every stage. Who fetches his daily gifts is stronger.
 */
export const boxesAt: Readonly<Record<string, number>> = {
  "1-1": 0,
  "1-2": 20,
  "2-1": 50,
  "2-2": 80,
  "3-1": 110,
  "3-2": 150,
  "3-3": 200,
};

/** Boxes are opened ten at a time. */
const TEN = 10;

/** Makes a new player one who has come as far as this stage, and what so many boxes have made of him. */
export function prepare(player: PlayerData_Kelm, place: Place, boxes: number): void {
  passStagesBefore(place);
  for (let opened = TEN; opened <= boxes; opened += TEN) {
    for (const item of EquipmentUtils_Kelm.onMultiSummon(TEN, player)) {
      const broken = wearIfBetter(player, item);
      if (broken) player.curExp += Config_Kelm.DiscordEquipmentExpRewards[broken.quality] ?? 0;
    }
    rise(player);
  }
}

/** Gives back the piece that is not worn then. */
function wearIfBetter({ equipmentDataArr: worn }: PlayerData_Kelm, item: EquipmentData): EquipmentData | null {
  const { getEquipmentScore: score } = PlayerInfoUtils_Kelm;
  const old = worn[item.type] ?? null;
  if (score(item) <= score(old)) return item;
  worn[item.type] = item;
  return old;
}

function rise(player: PlayerData_Kelm): void {
  const need = NormalExpConfig_Kelm[player.lv] ?? 0;
  if (player.curExp < need || !Config_Kelm.PlayerLevelInfoConfigMap.has(player.lv + 1)) return;
  player.curExp -= need;
  player.lv++;
  rise(player);
}

/** They opened chapters, and techniques. */
function passStagesBefore({ chapter = 0, stage = 0 }: Place): void {
  const records = LocalDataManager_Kelm.getInstance();
  for (let i = 0; i < chapter; i++)
    records.setChapterProgress(0, i, ChapterConfig[0]?.[i]?.enemyGeneratorJSONPathArr.length ?? 0);
  records.setChapterProgress(0, chapter, stage);
  for (const { skillId, unlockChapter: [passed = 0, part = 0] = [] } of SkillConfigMap.values()) {
    if (passed > 0 && records.getChapterProgress(0, passed - 1) >= part) records.onUnlockSkill(skillId);
  }
}
