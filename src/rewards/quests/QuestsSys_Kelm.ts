import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { type QuestTargetID, QuestType, RedPointDesc_Kelm } from "../../data/Enums_Kelm";
import type { DailyQuestData } from "../../data/sheetRows";
import { DelegateManager_Kelm as Hub } from "../../framework/messages/DelegateManager_Kelm";
import { onSheet } from "../../framework/sheets/onSheet";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { QuestsUtil_Kelm, type QuestTemplate } from "./QuestsUtil_Kelm";

export enum QuestStatus {
  Unfinished = 0,
  Finished = 1,
  Received = 2,
}

/** A quest that the player has. */
export interface Quest extends QuestTemplate {
  status: QuestStatus;
}

/** Counts what the player does, and knows how far he is with his quests. */
export class QuestsSys_Kelm {
  static readonly instance = new QuestsSys_Kelm();
  /** Today's quests as they are shown. */
  dailyQuestsList: Quest[] = [];
  achievementQuestsList: Quest[] = [];

  registerEvent(): void {
    Hub.onQuestProgressIncr.addDelegate(this.onQuestProgress, this);
    Hub.onRefreshQuests.addDelegate(this._initQuests, this);
  }

  /** Takes over the quests that were drawn. */
  _initQuests(): void {
    const records = LocalDataManager_Kelm.getInstance();
    const templates = QuestsUtil_Kelm.instance;
    this.dailyQuestsList = records.playerData.dailyQuestIds
      .map((id) => templates.getQuestTemplate(id))
      .filter((template) => template !== null)
      .map(withStatus);
    this.achievementQuestsList = templates.getQuestsByType(QuestType.Achievement).map(withStatus);
  }

  /** Something that quests may watch has happened so many times. Counts without a quest too. */
  onQuestProgress(target: QuestTargetID, amount: number): void {
    const { dailyQuestTargetProgress: today, totalQuestTargetProgress: ever } =
      LocalDataManager_Kelm.getInstance().playerData;
    today[target] = (today[target] ?? 0) + amount;
    ever[target] = (ever[target] ?? 0) + amount;
    for (const quest of [...this.dailyQuestsList, ...this.achievementQuestsList]) updateQuestState(quest);
  }
}

function withStatus(template: QuestTemplate): Quest {
  const { receivedQuestIds } = LocalDataManager_Kelm.getInstance().playerData;
  if (receivedQuestIds.includes(template.id)) return { ...template, status: QuestStatus.Received };
  return { ...template, status: isReached(template) ? QuestStatus.Finished : QuestStatus.Unfinished };
}

function updateQuestState(quest: Quest): void {
  if (quest.status !== QuestStatus.Unfinished || !isReached(quest)) return;
  quest.status = QuestStatus.Finished;
  Hub.onQuestComplete.executeDelegates(quest.id);
  if (quest.type === QuestType.Daily) Hub.onShowRedPoint.executeDelegates(RedPointDesc_Kelm.Btn_DailyQuest);
}

/** Daily quests watch what was done today, achievements what was ever done. */
function isReached({ type, targetId, progress }: QuestTemplate): boolean {
  const records = LocalDataManager_Kelm.getInstance();
  const count =
    type === QuestType.Daily
      ? records.getDailyQuestTargetProgress(targetId)
      : records.getTotalQuestTargetProgress(targetId);
  return count >= progress;
}

for (const [key, sheet] of Asset.APKMap_JsonPath_Quests) {
  onSheet<DailyQuestData>(sheet, (questsData) => {
    QuestsUtil_Kelm.instance.onInitData([{ key, questsData }]);
    QuestsSys_Kelm.instance.registerEvent();
  });
}
