import { QuestType, ThePassType } from "../Enums_Kelm";

export const APKMap_JsonPath_Quests: ReadonlyMap<QuestType, string> = new Map([
  [QuestType.Daily, "load/json/DailyQuestsConfig"],
]);

export const ConfigMap_APK_JsonPath_ThePass: ReadonlyMap<ThePassType, string> = new Map([
  [ThePassType.Score, "load/json/ThePassScoreConfig"],
  [ThePassType.Chapter, "load/json/ThePassChapterConfig"],
  [ThePassType.Level, "load/json/ThePassLevelConfig"],
  [ThePassType.Active, "load/json/ThePassActiveConfig"],
]);
