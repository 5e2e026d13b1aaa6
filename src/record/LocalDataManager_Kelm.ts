import { AFTER_SCENE_LAUNCH, APP_HIDDEN, APP_SHOWN, director, scheduler } from "#engine";
import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import {
  ChapterConfig,
  Config_Kelm,
  Function_descriptionConfig,
  Function_unlockConfig,
  SkillConfigMap,
} from "../data/Config_Kelm";
import { providePlayer } from "../data/currentPlayer";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";
import {
  ItemType_Kelm as Item,
  QuestTargetID,
  QuestType,
  RedPointDesc_Kelm,
  ThePassRecordState,
  ThePassType,
} from "../data/Enums_Kelm";
import type { ItemCount } from "../data/sheetRows";
import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";
import { DelegateManager_Kelm as Hub } from "../framework/messages/DelegateManager_Kelm";
import { LocalStorageUtils } from "../framework/storage/LocalStorageUtils";
import { DateUtils } from "../framework/utils/DateUtils";
import { MathUtils } from "../framework/utils/MathUtils";
import { StringUtils } from "../framework/utils/StringUtils";
import { bringBackMoments } from "./clockSetBack";
import { coverScreen, reloadPage } from "./coverScreen";
import { drawDailyQuests } from "./dailyQuests";
import { features } from "./features";
import { LiveRecord } from "./LiveRecord";
import { mendFields } from "./mendFields";
import { bringUpToDate, versionOf } from "./migration";
import { SaveFile } from "./SaveFile";

/** Where the record keeps the progress of a grade of chapters. */
const NORMAL = {
  highest: "highestChapterId_normal",
  stages: "chapterProgress_normal",
  times: "chapterTimeRecordArr_normal",
} as const;
const ELITE = {
  highest: "highestChapterId_elite",
  stages: "chapterProgress_elite",
  times: "chapterTimeRecordArr_elite",
} as const;
const fieldsOf = (grade: number): typeof NORMAL | typeof ELITE => (grade === 0 ? NORMAL : ELITE);

/** Side modes with difficulties: the sheet that has a table for each, and the highest one unlocked. */
const difficulties: ReadonlyMap<
  string,
  { sheet: string; reached: "standOver_curMaxDifficulty" | "goldPig_curMaxDifficulty" }
> = new Map([
  ["standover", { sheet: Asset.APK_JsonPath_StandOverConfig, reached: "standOver_curMaxDifficulty" }],
  ["goldpig", { sheet: Asset.APK_JsonPath_GoldPigConfig, reached: "goldPig_curMaxDifficulty" }],
]);

/**
 * Keeps the record of the player for as long as the game runs: loads and saves it, and holds the rules by which the
 * calendar and the player's progress change it. Features read and write the record itself and then ask for a save.
 */
export class LocalDataManager_Kelm {
  private static _instance: LocalDataManager_Kelm | null = null;

  /** There from the loading scene on. */
  declare playerData: PlayerData_Kelm;
  private readonly file = new SaveFile();
  /** The last save has failed and is tried again. */
  private isUnsaved = false;
  private isFailureTold = false;
  /** Nothing is saved any more: the record was cleared, or another page has it. */
  private isClosed = false;

  static getInstance(): LocalDataManager_Kelm {
    LocalDataManager_Kelm._instance ??= new LocalDataManager_Kelm();
    return LocalDataManager_Kelm._instance;
  }

  private constructor() {
    providePlayer(() => this.playerData ?? null);
    director.once(AFTER_SCENE_LAUNCH, this.initCloudAutoSave, this);
    for (const event of [APP_HIDDEN, APP_SHOWN]) director.on(event, this.onForceSaveData);
  }

  // ---- loading and saving ----

  /** Tells whether the player is new. */
  async onLoadData(): Promise<boolean> {
    const texts = this.file.read();
    const fresh = this.begin({});
    if (!texts.some((text) => this.tryRestore(text, fresh))) this.playerData = fresh;
    this.onSaveData(true);
    this.onInitEvent();
    return texts.length === 0;
  }

  /** Brings a record of an older version of the game up to date; throws when it cannot be read. */
  onCheckData(): void {
    bringUpToDate(this);
    this.checkPlayerSkin();
  }

  onSaveData(isLogin = false): void {
    if (this.isClosed) return;
    this.checkNewDay(isLogin);
    this.store();
  }

  /**
   * Tries again what could not be stored, and sees whether another page has the record: now and then, and when the player
   * leaves the game or comes back to it.
   */
  readonly onForceSaveData = (): void => {
    if (!this.isClosed && (this.isUnsaved || this.file.isTakenOver)) this.store();
  };

  initCloudAutoSave(): void {
    scheduler.schedule(this, this.onForceSaveData, 30);
  }

  /** Deletes everything that is stored and starts the game anew. */
  clearSave(): void {
    this.isClosed = true;
    LocalStorageUtils.clear();
    Hub.onShowUIFloatText.executeDelegates("存档已清除请重启游戏");
    coverScreen();
    setTimeout(reloadPage, 2000);
  }

  /** Puts on another skin when the current one is no longer on offer, if possible one that the player owns. */
  checkPlayerSkin(): void {
    const player = this.playerData;
    const skins = Asset.ConfigArr_PlayerSkinData.filter((skin) => !skin.isHiding);
    if (skins.some((skin) => skin.id === player.currSkinId)) return;
    const skin = skins.find(({ id }) => player.unlockSkinArr.includes(id)) ?? skins[0];
    if (!skin) return;
    player.currSkinId = skin.id;
    if (!player.unlockSkinArr.includes(skin.id)) player.unlockSkinArr.push(skin.id);
  }

  private onInitEvent(): void {
    for (const message of [Hub.onQuestComplete, Hub.onScoreChange, Hub.onQuestProgressIncr, Hub.onRefreshGoldBar]) {
      message.addDelegate(this.refreshThePassRewardPoint, this);
    }
  }

  /** What is damaged is kept elsewhere before anything takes its place. */
  private tryRestore(text: string, fresh: PlayerData_Kelm): boolean {
    try {
      const stored: unknown = JSON.parse(text);
      if (typeof stored !== "object" || stored === null || Array.isArray(stored)) throw new Error("No record");
      if (!mendFields(this.begin(stored), fresh)) this.file.keep(text);
      return true;
    } catch (error) {
      console.error("存档异常-重新生成存档", error);
      this.file.putAside(text);
      return false;
    }
  }

  private begin(stored: Partial<PlayerData_Kelm>): PlayerData_Kelm {
    this.playerData = new LiveRecord((fragment, delta) => this.tryUnlockEventsSkill(fragment, delta));
    Object.assign(this.playerData, stored, { dataVersion: versionOf(stored) });
    this.onCheckData();
    return this.playerData;
  }

  private store(): void {
    if (this.file.isTakenOver) {
      this.leaveToOtherPage();
      return;
    }
    this.isUnsaved = !this.file.write(JSON.stringify(this.playerData));
    if (!this.isUnsaved) this.isFailureTold = false;
    else if (!this.isFailureTold) this.tellFailure();
  }

  private tellFailure(): void {
    // in the loading scene nobody shows it yet; the next attempt says it again
    this.isFailureTold = Hub.onShowUIFloatText.targets.length > 0;
    Hub.onShowUIFloatText.executeDelegates("进度无法保存，请检查存储空间和浏览器设置");
  }

  /** What this page knows is older than the stored record and must not replace it. */
  private leaveToOtherPage(): void {
    this.isClosed = true;
    Hub.onShowUIFloatText.executeDelegates("游戏已在其他页面打开，点击屏幕重新载入");
    coverScreen(reloadPage);
  }

  // ---- days ----

  checkNewDay(isLogin = false): void {
    const now = Date.now();
    if (now < this.playerData.lastSaveTime) bringBackMoments(this.playerData);
    const days = DateUtils.getDaysBetween(now, this.playerData.lastSaveTime);
    this.playerData.lastSaveTime = now;
    if (days > 0) this.onNewDay(isLogin);
  }

  onNewDay(isLogin: boolean): void {
    const player = this.playerData;
    player.gameDays++;
    if (isLogin) {
      player.loginDays++;
      console.log("当前登录天数：", player.loginDays);
    }
    player.numOfTodayOpenKeyBox = 0;
    player.numOfTodayQuickExploreTime = 0;
    for (const row of player.currencyShopData ?? []) row[2] = 0;
  }

  /** Draws the quests of a new day; a day without quests to draw from keeps the old ones. */
  tryUpdateDailyQuests(): boolean {
    const player = this.playerData;
    const now = new Date();
    const isDrawn = DateUtils.getTodayStartTimestamp(now) <= player.lastQuestTime;
    const quests = features.quests?.getQuestsByType(QuestType.Daily) ?? [];
    if (isDrawn || quests.length === 0) return false;
    player.lastQuestTime = player.lastQuestTime === 0 ? now.getTime() : atFour(now).getTime();
    player.dailyQuestIds = drawDailyQuests(player, quests);
    player.dailyQuestTargetProgress = [];
    player.receivedQuestIds = player.receivedQuestIds.filter((id) => !quests.some((quest) => quest.id === id));
    player.dailyActivation = 0;
    player.dailyActivationRewardRecord = 0;
    return true;
  }

  /** Time until the next quests are drawn, which this does when it is over. */
  getQuestsRefreshTime(): string {
    if (this.playerData.lastQuestTime === 0) this.renewDailyQuests();
    const next = atFour(new Date(this.playerData.lastQuestTime), 1).getTime();
    const now = Date.now();
    if (now < next) return DateUtils.getDurationFromTimestamp(now, next);
    this.renewDailyQuests();
    return "00:00:00";
  }

  private renewDailyQuests(): void {
    if (!this.tryUpdateDailyQuests()) return;
    Hub.onRefreshQuests.executeDelegates();
    this.onSaveData();
  }

  /** The market gets new goods at 04:00. */
  onTryRefreshShiFangData(): void {
    const player = this.playerData;
    const now = new Date();
    if (!DateUtils.isAfter(now, new Date(player.shifang_nextRefreshTime))) return;
    player.shifang_nextRefreshTime = atFour(now, 1).getTime();
    player.shifang_numOfTodayGetZiJinYe = 0;
    player.shifang_lastGetZiJinYeTime = 0;
    player.shifang_CostCoinRefreshTimes = 0;
    this.onRefreshJiShi();
  }

  onRefreshJiShi(): void {
    this.playerData.shifang_jishiItemData = features.market?.generateJishiItemData() ?? [];
    this.onSaveData();
  }

  /** A new week begins for the activity points and their track of the pass. */
  tryRefreshTheWeeklyActivation(): void {
    const player = this.playerData;
    const weekEnd = new Date(player.lastWeeklyActivationTime);
    weekEnd.setDate(weekEnd.getDate() + 7);
    const today = atFour(new Date());
    if (!DateUtils.isAfter(today, weekEnd)) return;
    player.lastWeeklyActivationTime = today.getTime();
    player.weeklyActivation = 0;
    player.weeklyActivationRewardRecord = 0;
    this.clearThePassRewardRecord(ThePassType.Active);
  }

  // ---- energy, coins, rewards ----

  /** Credits the energy that has come back since the last call. Returns the time until the next point, or nothing when full. */
  getEnergyRecoveryTime(): string {
    const player = this.playerData;
    const now = Date.now();
    const interval = Config_Kelm.EnergyRecoveryTime * 1000;
    // a clock that was set back would stop the energy until it has caught up
    if (player.energy_lastRecoveryTime > now) player.energy_lastRecoveryTime = now;
    const points = Math.floor((now - player.energy_lastRecoveryTime) / interval);
    player.energy_lastRecoveryTime += points * interval;
    const missing = Config_Kelm.MaxEnergyRecoveryCount - this.getEnergyCount();
    if (points > 0 && missing > 0) {
      player.item_addCountById(Item.c_energy, Math.min(points, missing));
      this.onSaveData();
    }
    if (points >= missing) {
      player.energy_lastRecoveryTime = now;
      return "";
    }
    const seconds = Math.floor((now - player.energy_lastRecoveryTime) / 1000);
    return StringUtils.Format_Time_mmss(Config_Kelm.EnergyRecoveryTime - seconds);
  }

  getEnergyCount(): number {
    return this.playerData.item_getCountById(Item.c_energy);
  }

  tryUseEnergy(amount: number): boolean {
    if (this.getEnergyCount() < amount) return false;
    this.playerData.item_addCountById(Item.c_energy, -amount);
    Hub.onQuestProgressIncr.executeDelegates(QuestTargetID.CostStamina, 5);
    return true;
  }

  getCoinCount(): number {
    return this.playerData.item_getCountById(Item.c_coin);
  }

  addCoin(amount: number): void {
    this.playerData.item_addCountById(Item.c_coin, amount);
  }

  onGetReward({ itemId, count }: ItemCount): void {
    this.playerData.item_addCountById(itemId, count);
  }

  // ---- quests and gifts ----

  getDailyQuestTargetProgress(target: QuestTargetID): number {
    return this.playerData.dailyQuestTargetProgress[target] ?? 0;
  }

  getTotalQuestTargetProgress(target: QuestTargetID): number {
    return this.playerData.totalQuestTargetProgress[target] ?? 0;
  }

  beginnerGift_getGiftState(day: number): boolean {
    return this.playerData.beginnerGiftState?.[day] ?? false;
  }

  beginnerGift_setGiftState(day: number): void {
    this.playerData.beginnerGiftState ??= [];
    setAt(this.playerData.beginnerGiftState, day, true, false);
  }

  beginnerGift_isGotAll(): boolean {
    return Config_Kelm.BeginnerGiftConfig.every((_, day) => this.beginnerGift_getGiftState(day));
  }

  // ---- chapters: grade 0 is the normal one, chapters count from 0 ----

  /** The first chapter that is not yet passed. */
  getHighestChapterId(grade: number): number {
    return this.playerData[fieldsOf(grade).highest];
  }

  setHighestChapterId(grade: number, chapter: number): void {
    const { highest } = fieldsOf(grade);
    this.playerData[highest] = Math.max(this.playerData[highest], chapter);
  }

  /** Stages cleared. */
  getChapterProgress(grade: number, chapter: number): number {
    return this.playerData[fieldsOf(grade).stages][chapter] ?? 0;
  }

  setChapterProgress(grade: number, chapter: number, cleared: number): void {
    const before = this.getHighestChapterId(grade);
    const clearedBefore = this.getChapterProgress(grade, before);
    const stages = Math.max(cleared, this.getChapterProgress(grade, chapter));
    setAt(this.playerData[fieldsOf(grade).stages], chapter, stages, 0);
    if (cleared >= stageCount(grade, chapter)) this.setHighestChapterId(grade, chapter + 1);
    const after = this.getHighestChapterId(grade);
    const clearedAfter = this.getChapterProgress(grade, after);
    if (after <= before && clearedAfter <= clearedBefore) return;
    this.checkIsUnlockNewModule(before + 1, clearedAfter > clearedBefore ? clearedAfter : clearedBefore + 1);
  }

  getIsPassChapter(chapter: number, grade = 0): boolean {
    return this.getChapterProgress(grade, chapter) >= stageCount(grade, chapter);
  }

  /** The longest battle in seconds. */
  getChapterTimeRecord(chapter: number, grade: number): number {
    return this.playerData[fieldsOf(grade).times][chapter] ?? 0;
  }

  setChapterTimeRecord(chapter: number, grade: number, seconds: number): void {
    const longest = Math.max(seconds, this.getChapterTimeRecord(chapter, grade));
    setAt(this.playerData[fieldsOf(grade).times], chapter, longest, 0);
  }

  getChapterRewardState(chapter: number, grade = 0): boolean {
    return grade === 0 && this.playerData.chapterRewardState_normal[chapter] === 1;
  }

  setChapterRewardState(chapter: number, grade = 0): void {
    if (grade === 0) setAt(this.playerData.chapterRewardState_normal, chapter, 1, 0);
  }

  /** Reports the features that a stage opens; chapter and stage count from 1. */
  checkIsUnlockNewModule(chapter: number, stage: number): void {
    for (const [[atChapter, atStage], opened] of Function_unlockConfig) {
      if (atChapter !== chapter || atStage !== stage) continue;
      for (const feature of opened) {
        const name = Function_descriptionConfig.get(feature)?.functionName;
        if (name) features.analytics?.onReport_UnlockNewModule(`${chapter}-${stage}-${name}`);
      }
    }
  }

  // ---- skills and techniques; a technique has the id of its weapon ----

  onUnlockSkill(id: number): void {
    if (!this.isSkillUnlocked(id)) this.unlockedSkills(id).push(id);
  }

  isSkillUnlocked(id: number): boolean {
    return this.unlockedSkills(id).includes(id);
  }

  private unlockedSkills(id: number): number[] {
    return id < 200 ? this.playerData.unlockedCommonSkillArr : this.playerData.unlockedWeaponArr;
  }

  /** Puts a technique at the end; whoever calls this sorts afterwards. */
  gongFa_initOne(id: number, lv: number): void {
    this.playerData.gongfa_idArr.push(id);
    this.playerData.gongfa_lvArr.push(lv);
  }

  gongfa_sortById(): void {
    const { gongfa_idArr: ids, gongfa_lvArr: levels } = this.playerData;
    const sorted = ids.map((id, i) => ({ id, lv: levels[i] ?? 0 })).sort((a, b) => a.id - b.id);
    this.playerData.gongfa_idArr = sorted.map(({ id }) => id);
    this.playerData.gongfa_lvArr = sorted.map(({ lv }) => lv);
  }

  /** −1 for a technique that is not owned. */
  gongfa_getLvById(id: number): number {
    const { gongfa_idArr: ids, gongfa_lvArr: levels } = this.playerData;
    return levels[MathUtils.binarySearchIndex(ids, id)] ?? -1;
  }

  gongfa_setLvById(id: number, lv: number): void {
    const index = MathUtils.binarySearchIndex(this.playerData.gongfa_idArr, id);
    if (index >= 0) {
      this.playerData.gongfa_lvArr[index] = lv;
      return;
    }
    this.gongFa_initOne(id, lv);
    this.gongfa_sortById();
  }

  /** Keeps the technique's weapon out of the offers. */
  gongfa_setSeal(id: number): void {
    if (!this.gongfa_isSeal(id)) this.playerData.gongfa_sealArr.push(id);
  }

  gongfa_isSeal(id: number): boolean {
    return this.playerData.gongfa_sealArr.includes(id);
  }

  gongfa_brokeTheSeal(id: number): void {
    const sealed = this.playerData.gongfa_sealArr;
    if (this.gongfa_isSeal(id)) sealed.splice(sealed.indexOf(id), 1);
  }

  /**
   * Some techniques open by themselves as soon as the player has enough of their fragments. Returns how many fragments
   * are to be added when this many come in.
   */
  tryUnlockEventsSkill(fragment: number, delta = 0): number {
    const id = fragment - Item.RandomGongFaFragment;
    const isOwned = this.playerData.gongfa_idArr.includes(id);
    if (isOwned || SkillConfigMap.get(id)?.unlockChapter?.[0] !== -2) return delta;
    const cost = features.techniques?.getUpgradeNeedFragmentCountByLv(id, -1) ?? -1;
    if (cost < 0 || !(this.playerData.item_getCountById(fragment) + delta >= cost)) return delta;
    this.gongfa_setLvById(id, 0);
    this.onUnlockSkill(id);
    Hub.onRefreshGongFaUI.executeDelegates();
    this.onSaveData();
    features.techniques?.showAndTryEquipGongFa_BP(id);
    return delta - cost;
  }

  // ---- pass ----

  getThePassRewardRecord(type: ThePassType): ThePassRecordState[] {
    return this.playerData.thePassRewardRecord[type] ?? [];
  }

  setThePassRewardRecord(type: ThePassType, record: ThePassRecordState[]): void {
    const records = this.playerData.thePassRewardRecord;
    while (records.length < type) records.push([]);
    records[type] = record;
    this.onSaveData();
  }

  clearThePassRewardRecord(type: ThePassType): void {
    this.setThePassRewardRecord(type, []);
  }

  getThePassCompleteScore(type: ThePassType): number {
    const player = this.playerData;
    switch (type) {
      case ThePassType.Active:
        return player.weeklyActivation;
      case ThePassType.Score:
        return features.power?.getTotalScore(player) ?? 0;
      case ThePassType.Level:
        return player.lv;
      case ThePassType.Chapter:
        return this.countClearedStages();
    }
  }

  private countClearedStages(): number {
    const chapters = ChapterConfig[0] ?? [];
    const current = Math.min(this.getHighestChapterId(0), chapters.length - 1);
    const passed = chapters.slice(0, current).reduce((sum, row) => sum + row.enemyGeneratorJSONPathArr.length, 0);
    return passed + Math.min(this.getChapterProgress(0, current), stageCount(0, current));
  }

  /** Shows on the pass's button whether a reward waits there. */
  refreshThePassRewardPoint(): void {
    const isWaiting = [...Config_Kelm.ThePassRewardConfigMap].some(([type, levels]) => {
      const record = this.getThePassRewardRecord(type);
      const score = this.getThePassCompleteScore(type);
      return levels.some((level, i) => {
        const isTaken = (record[i] ?? ThePassRecordState.NONE) > ThePassRecordState.NOT_GOT;
        return level.targetCount <= score && !isTaken;
      });
    });
    (isWaiting ? Hub.onShowRedPoint : Hub.onHideRedPoint).executeDelegates(RedPointDesc_Kelm.Btn_ThePass);
  }

  // ---- mini-games and side modes ----

  /** Null for a game that was never won. */
  getMorePlayProgress(levelKey: string): number | null {
    return this.playerData.MorePlayProgress.find((row) => row.levelKey === levelKey)?.levelProgress ?? null;
  }

  setMorePlayProgress(levelKey: string, levelProgress: number): void {
    const row = this.playerData.MorePlayProgress.find((row) => row.levelKey === levelKey);
    if (row && row.levelProgress >= levelProgress) return;
    if (row) row.levelProgress = levelProgress;
    else this.playerData.MorePlayProgress.push({ levelKey, levelProgress });
    this.onSaveData();
  }

  async setStandOverOrGoldPigMaxDifficulty(mode: string, difficulty: number): Promise<void> {
    const row = difficulties.get(mode);
    if (!row) return;
    const sheet = await AssetLoader_Kelm.getJsonData(row.sheet);
    const highest = Object.keys(sheet ?? {}).length;
    if (difficulty > highest || difficulty <= this.playerData[row.reached]) return;
    this.playerData[row.reached] = difficulty;
    this.onSaveData();
  }
}

/** Nobody clears a chapter that doesn't exist. */
function stageCount(grade: number, chapter: number): number {
  return ChapterConfig[grade]?.[chapter]?.enemyGeneratorJSONPathArr.length ?? 999;
}

/** Sets an entry of a list that may still be shorter. */
function setAt<T>(list: T[], index: number, value: T, filler: T): void {
  while (list.length < index) list.push(filler);
  list[index] = value;
}

/** 04:00 of a day, at which several things begin anew. */
function atFour(day: Date, daysLater = 0): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + daysLater, 4);
}
