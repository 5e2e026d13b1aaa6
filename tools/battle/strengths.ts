import type { Place } from "../../src/battle/practice/practice";
import { ChapterConfig, SkillConfigMap } from "../../src/data/Config_Kelm";
import type { EquipmentData } from "../../src/data/EquipmentData";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { LocalDataManager_Kelm } from "../../src/framework/record/LocalDataManager_Kelm";
import { EquipmentUtils_Kelm } from "../../src/progression/equipment/EquipmentUtils_Kelm";
import { PlayerInfoUtils_Kelm } from "../../src/progression/PlayerInfoUtils_Kelm";

/** What a player has made of his hero outside of battles. */
export interface Strength {
  /** Role level. */
  level: number;
  /** Boxes of equipment that he has opened on the way there; he wears the best of what was in them. */
  boxes: number;
}

/** The strength for which each stage is made: what a player has when he comes there, who watches no videos. */
export const strengths: Readonly<Record<string, Strength>> = {
  "1-1": { level: 1, boxes: 0 },
  "1-2": { level: 3, boxes: 10 },
  "2-1": { level: 8, boxes: 50 },
  "2-2": { level: 10, boxes: 80 },
  "3-1": { level: 11, boxes: 110 },
  "3-2": { level: 13, boxes: 150 },
  "3-3": { level: 14, boxes: 200 },
};

/** Boxes are opened ten at a time. */
const TEN = 10;

/** Makes a new player one who has come as far as this stage, and grown so strong. */
export function prepare(player: PlayerData_Kelm, place: Required<Place>, { level, boxes }: Strength): void {
  passStagesBefore(place);
  for (let opened = TEN; opened <= boxes; opened += TEN) {
    player.lv = Math.ceil(level * Math.sqrt(opened / boxes));
    for (const item of EquipmentUtils_Kelm.onMultiSummon(TEN, player)) wearIfBetter(player, item);
  }
  player.lv = level;
}

function wearIfBetter({ equipmentDataArr: worn }: PlayerData_Kelm, item: EquipmentData): void {
  const { getEquipmentScore: score } = PlayerInfoUtils_Kelm;
  if (score(item) > score(worn[item.type] ?? null)) worn[item.type] = item;
}

/** They opened chapters, and techniques. */
function passStagesBefore({ chapter, stage }: Required<Place>): void {
  const records = LocalDataManager_Kelm.getInstance();
  for (let i = 0; i < chapter; i++)
    records.setChapterProgress(0, i, ChapterConfig[0]?.[i]?.enemyGeneratorJSONPathArr.length ?? 0);
  records.setChapterProgress(0, chapter, stage);
  for (const { skillId, unlockChapter: [passed = 0, part = 0] = [] } of SkillConfigMap.values()) {
    if (passed > 0 && records.getChapterProgress(0, passed - 1) >= part) records.onUnlockSkill(skillId);
  }
}
